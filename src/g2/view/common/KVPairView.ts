import { KVPairViewUI } from 'ui/common/KVPairViewUI';

/** A key, and its value right behind it. */
export class KVPairView extends KVPairViewUI {
  static readonly PADDING = 5;

  constructor(
    width: number,
    height: number,
    keyColor = '#FFFFFF',
    valueColor = '#FFFFFF',
    bgSkin: string | null = null,
    bgSizeGrid: string | null = null,
  ) {
    super();
    this.size(width, height);
    this.m_keyLabel.color = keyColor;
    this.m_valueLabel.color = valueColor;
    if (!bgSkin) return;
    this.m_bgImg.skin = bgSkin;
    if (bgSizeGrid) this.m_bgImg.sizeGrid = bgSizeGrid;
    this.m_bgImg.size(width, height);
  }

  setKey(key: string): void {
    this.m_keyLabel.text = key;
    this.m_valueLabel.x = this.m_keyLabel.x + this.m_keyLabel.width + KVPairView.PADDING;
  }
  setValue(value: string): void {
    this.m_valueLabel.text = value;
  }
  setBG(color: string, alpha: number): void {
    this.ui_bg.graphics.clear().drawRect(0, 0, this.width, this.height, color);
    this.ui_bg.alpha = alpha;
  }
}
