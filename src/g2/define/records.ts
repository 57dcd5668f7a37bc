/**
 * Records of the areas by class name, so that events and cache can be typed below them. Each record adds itself:
 * `declare module 'g2/define/records' { interface G2Records { InfoItem: InfoItem } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the areas
export interface G2Records {}

/** The record of that name; anything until it has been written. */
export type Rec<Name extends string> = Name extends keyof G2Records ? G2Records[Name] : any;
