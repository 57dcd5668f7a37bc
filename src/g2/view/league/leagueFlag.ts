const FLAGS = 12;

/** A start that gives different flags to the leagues that players meet first. */
const START = 33;

/** The number of a league's flag. It follows from the name, so everybody sees the same one. */
const flagOf = (leagueName: string): number =>
  1 + ([...leagueName].reduce((sum, sign) => (sum * 33 + sign.codePointAt(0)!) % 9973, START) % FLAGS);

/** The flag on its rod, 120 x 160. */
export const leagueFlag = (leagueName: string): string => `ui/flag_${flagOf(leagueName)}.png`;
/** The flag for lists. */
export const leaguePennon = (leagueName: string): string => `ui/pennon_${flagOf(leagueName)}.png`;
