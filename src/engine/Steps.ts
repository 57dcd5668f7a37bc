import { host } from './host';

/** Runs all steps, whatever they throw. `end` throws the first error again; the others have reached the hook. */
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
