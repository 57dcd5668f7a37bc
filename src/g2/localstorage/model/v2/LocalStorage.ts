/*
 * Extends model 1 with a stored answer to the privacy question.
 */
import type { StoredDocument } from 'g2/localstorage/ILocalStorage';
import { LocalStorage as Model1 } from 'g2/localstorage/model/v1/LocalStorage';

/** The document of today: it remembers the privacy consent. */
export class LocalStorage extends Model1 {
  static override readonly VERSION = 2;

  constructor(stored: StoredDocument | null = null) {
    super(stored);
    // The inherited constructor doesn't read this member, so it is taken here. A new document, or
    // one without the member, starts as not agreed.
    this.privacyAgree = stored?.privacyAgree ?? false;
  }

  override getVersion(): number {
    return LocalStorage.VERSION;
  }
  override getPrivacyAgree(): boolean {
    return this.privacyAgree!;
  }
  override setPrivacyAgree(agree: boolean): void {
    this.privacyAgree = agree;
  }
}
