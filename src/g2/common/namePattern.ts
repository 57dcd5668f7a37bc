/**
 * Characters that a name must not have: blanks, invisible ones, and those with a meaning in our own texts. Keyboards put
 * an invisible one (FE0F) behind some emoji, such as a heart: there it is part of the picture.
 */
export const s_checkNamePat = /[\s\p{Cc}\p{Cf}\u2800<>&"@]|(?!\uFE0F)\p{DI}|(?:^|\P{Extended_Pictographic})\uFE0F/u;
