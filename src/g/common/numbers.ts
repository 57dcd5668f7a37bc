export function intRandWithRange(min: number, max: number): number {
  return min + Math.floor(Math.random() * (max - min + 1));
}
export function confineNumber(value: number, min: number, max: number): number {
  return Math.min(Math.max(value, min), max);
}
export function min(a: number, b: number): number {
  return Math.min(a, b);
}
/** True when the flag word and the mask share a set bit. */
export function mask(flags: number, bits: number): boolean {
  return (flags & bits) !== 0;
}
export function fixPoint(value: number, digits: number): number {
  return Number(value.toFixed(digits));
}
export function ang2rad(degrees: number): number {
  return (degrees * Math.PI) / 180;
}
