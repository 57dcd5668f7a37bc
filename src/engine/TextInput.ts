import { sides } from './geometry';
import { guard } from './guard';
import { Image } from './Image';
import { fontCss } from './measure';
import { CONTENT, flush } from './render';
import { stage } from './stage';
import { addRule, styleClass } from './styles';
import { watch } from './watch';

type Field = HTMLInputElement | HTMLTextAreaElement;

/** The second look of a field's picture. */
const IN_USE = 1;

/** The field that had the keyboard last. */
let used: TextInput | null = null;

/**
 * A text field on a picture. The page's own field inside the node's element does the editing, so it knows input methods,
 * selection and the phone's keyboard, and moves, scales and hides with the node. `enter` comes with the key that ends a
 * line.
 */
export class TextInput extends Image {
  fontSize!: number;
  color!: string;
  bold!: boolean;
  align!: 'left' | 'center' | 'right';
  /** "top,right,bottom,left" */
  padding!: string;
  /** Shown while there is no text. */
  prompt!: string;
  promptColor!: string;
  /** 0: no limit. */
  maxChars!: number;
  /** Characters that can be typed, with ranges: "0-9a-f". Empty: all. */
  restrict!: string;
  /** Whether phones show their digit keys. */
  digits!: boolean;
  password!: boolean;
  multiline!: boolean;
  private _text = '';
  private _field: Field | null = null;

  /** The text as typed, not trimmed. */
  get text(): string {
    return this._text;
  }
  set text(text: string | number | null | undefined) {
    this._text = text == null ? '' : String(text);
    if (this._field && this._field.value !== this._text) this._field.value = this._text;
  }

  /** Whether the player is typing in this field. */
  get focus(): boolean {
    return !!this._field && document.activeElement === this._field;
  }
  set focus(focus: boolean) {
    if (!focus) {
      this._field?.blur();
      return;
    }
    // Phones open the keyboard only during a tap: the field can't wait for the next frame.
    if (!this._field && this.displayedInStage) flush();
    this._field?.focus();
  }

  override _isControl(): boolean {
    return true;
  }
  override _holdsPress(): boolean {
    return true;
  }

  protected override _draw(): void {
    super._draw();
    const tag = this.multiline ? 'TEXTAREA' : 'INPUT';
    if (this._field?.tagName !== tag) this._makeField(tag);
    const field = this._field!;
    field.placeholder = this.prompt;
    field.inputMode = this.digits ? 'numeric' : '';
    if (field instanceof HTMLInputElement) field.type = this.password ? 'password' : 'text';
    const { fontSize: size, bold, color, align, promptColor } = this;
    const padding = sides(this.padding).join('px ');
    field.className = `field ${styleClass(`font:${fontCss({ size, bold })};color:${color};text-align:${align};padding:${padding}px;--prompt:${promptColor}`)}`;
  }

  private _makeField(tag: string): void {
    const old = this._field;
    const field = document.createElement(tag) as Field;
    field.value = this._text;
    field.autocomplete = 'off';
    field.autocapitalize = 'off';
    field.setAttribute('autocorrect', 'off'); // codes and names, as typed
    field.spellcheck = false;
    field.addEventListener('input', event => this._typed(field, (event as InputEvent).isComposing));
    field.addEventListener('keydown', event => {
      const { key, isComposing } = event as KeyboardEvent;
      if (key === 'Enter' && !isComposing) guard(() => this.event('enter'));
    });
    field.addEventListener('compositionend', () => this._typed(field, false));
    field.addEventListener('focus', () => {
      used = this;
      this.band = IN_USE;
    });
    field.addEventListener('blur', () => {
      this.band = 0;
    });
    this._field = field;
    this._put(field, old);
  }

  /**
   * Text that an input method is composing counts already, for a tap may come before it is finished. Changing it here
   * would end the composing.
   */
  private _typed(field: Field, composing: boolean): void {
    const typed = this._allowed(field.value);
    if (typed !== field.value && !composing) {
      const caret = (field.selectionStart ?? typed.length) - (field.value.length - typed.length);
      field.value = typed;
      field.setSelectionRange(caret, caret);
    }
    this._text = typed;
  }

  private _allowed(text: string): string {
    let allowed = text;
    if (this.restrict)
      allowed = allowed.replace(new RegExp(`[^${this.restrict.replace(/[\\\]^[]/g, '\\$&')}]`, 'g'), '');
    return this.maxChars > 0 ? [...allowed].slice(0, this.maxChars).join('') : allowed;
  }
}

/** Takes the keyboard away from a field that is covered now, for example by a dialog. */
export function endCoveredTyping(): void {
  if (!used?.focus) return;
  const middle = used.toStage({ x: used.width / 2, y: used.height / 2 });
  if (!used.contains(stage._hit(middle))) used.focus = false;
}

watch(
  TextInput,
  {
    fontSize: 20,
    color: '#ffffff',
    bold: false,
    align: 'left',
    padding: '0,8,0,8',
    prompt: '',
    promptColor: '#939075',
    maxChars: 0,
    restrict: '',
    digits: false,
    password: false,
    multiline: false,
  },
  input => input._changed(CONTENT),
);

addRule(`.field { position: absolute; left: 0; top: 0; width: 100%; height: 100%; box-sizing: border-box; margin: 0;
  border: 0; border-radius: 0; outline: 0; background: none; resize: none; caret-color: #f2a900;
  user-select: text; -webkit-user-select: text; -webkit-touch-callout: default }`);
addRule('.field::placeholder { color: var(--prompt); opacity: 1 }');
