/** What helps or harms the role for a while, as lists and the chat tell of it. */
export interface IRoleEffect {
  /** `ROLE_BUFF_INC` or `ROLE_BUFF_DEC`. */
  getIncDec(): number;
  getName(): string;
  /** Rich text, like the two messages. */
  getDes(): string;
  /** Seconds; 0 or less for an effect without end. */
  getLastTime(): number;
  /** Seconds; -1 for an effect without end. */
  getRemainTime(): number;
  /** "" when there is nothing to say. */
  getAddMsg(): string;
  getDeleteMsg(): string;
}
