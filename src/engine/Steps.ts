import { host } from './host';

/** Steps that all run, whatever throws. `end` lets the first error go on; the others have reached the hook. */
export class Steps {
  private failed = false;
  private error: unknown;

  run(step: () => void): void {
    try {
      step();
    } catch (error) {
      this.fail(error);
    }
  }

  fail(error: unknown): void {
    if (this.failed) host.report(error);
    else this.error = error;
    this.failed = true;
  }

  end(): void {
    if (this.failed) throw this.error;
  }
}
