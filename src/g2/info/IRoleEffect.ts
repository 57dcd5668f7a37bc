/** A temporary effect on the role, for lists and the chat. */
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
  /** The line for the chat; "" for none. */
  getAddMsg(): string;
  getDeleteMsg(): string;
}
