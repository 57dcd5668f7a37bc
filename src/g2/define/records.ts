import type { WrittenRecords } from './records.gen';

/** The record of that name, for the files below the records. */
export type Rec<Name extends keyof WrittenRecords> = WrittenRecords[Name];
