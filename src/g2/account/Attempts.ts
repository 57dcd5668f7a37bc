import type { AccountRsp, HttpComplete } from './AccountHttp';

/**
 * Requests with the same aim: while no answer comes, players tap again. The first success counts for all of them; a
 * failure is told only when no request is left that could still succeed.
 */
export class Attempts {
  private static readonly all = new Map<string, Attempts>();

  private waiting = 0;
  private succeeded = false;
  /** A refusal by the server is better news than the loss of another answer. */
  private refusal: AccountRsp | null = null;

  /** The attempts under way with this aim, or new ones. */
  static at(aim: string): Attempts {
    let attempts = Attempts.all.get(aim);
    if (!attempts?.waiting || attempts.succeeded) Attempts.all.set(aim, (attempts = new Attempts()));
    return attempts;
  }

  /** Wraps a completion. Only one of all runs. */
  add<Rsp extends AccountRsp>(complete: HttpComplete<Rsp>): HttpComplete<Rsp> {
    this.waiting++;
    return (success, errMsg, rsp) => {
      this.waiting--;
      if (this.succeeded) return;
      this.succeeded = success && !rsp?.errorCode;
      if (this.succeeded) return complete(success, errMsg, rsp);
      if (success) this.refusal = rsp;
      if (!this.waiting) complete(!!this.refusal, errMsg, this.refusal as Rsp | null);
    };
  }
}
