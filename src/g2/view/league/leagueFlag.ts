const FLAGS = 12;

/** Keeps the flags of the leagues apart that players meet first. */
const START = 33;

/** Which flag a league flies: its name decides, so everybody sees the same. */
const flagOf = (leagueName: string): number =>
  1 + ([...leagueName].reduce((sum, sign) => (sum * 33 + sign.codePointAt(0)!) % 9973, START) % FLAGS);

/** It hangs from a rod, 120 x 160. */
export const leagueFlag = (leagueName: string): string => `ui/flag_${flagOf(leagueName)}.png`;
/** The same in a list. */
export const leaguePennon = (leagueName: string): string => `ui/pennon_${flagOf(leagueName)}.png`;
