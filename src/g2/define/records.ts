import type { WrittenRecords } from './records.gen';

/** Any object, until the class has been written. */
interface Unwritten {
  [member: string]: any;
}

/** Who writes one of these deletes its line, or this file does not compile. */
interface RecordsToCome {
  InfoMist: Unwritten;
  InfoMistNode: Unwritten;
}

interface Records extends WrittenRecords, RecordsToCome {}

/** The record of that name, for the files below the records and for records that don't exist yet. */
export type Rec<Name extends keyof Records> = Records[Name];
