import type { AccountRsp, HttpComplete } from './AccountHttp';

/**
 * Requests for one and the same thing: while no answer comes, players tap again. The first success counts for all of
 * them; a failure is told only when nothing is left that could still succeed.
 */
export class Attempts {
  private static readonly all = new Map<string, Attempts>();

  private waiting = 0;
  private succeeded = false;
  /** What the server said tells more than that another answer was lost. */
  private refusal: AccountRsp | null = null;

  /** Those that are under way, or new ones. */
  static at(aim: string): Attempts {
    let attempts = Attempts.all.get(aim);
    if (!attempts?.waiting || attempts.succeeded) Attempts.all.set(aim, (attempts = new Attempts()));
    return attempts;
  }

  /** Gives each request a completion of which only one in all runs. */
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
