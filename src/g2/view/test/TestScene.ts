import { loader, type Panel, Sprite } from 'engine';
import { G2ViewMgr } from 'g2/ViewMgr';
import { TestSceneUI } from 'ui/test/TestSceneUI';

const TEXTURE_URL = 'avatar/nanshenti.png';

interface Scrolled extends Sprite {
  /** Children outside of the scrolled part may be left out. */
  optimizeScrollRect?: boolean;
}

/** A panel whose content is higher than itself, and pictures of which a part shows. */
export class TestScene extends TestSceneUI {
  private readonly m_list = this.ui_content.addChild(new Sprite());
  private m_texture = '';

  constructor() {
    super();
    this.m_list.size(620, 1000);
    G2ViewMgr.addMaskSprite(this.m_list, '#FFFFFF', 0.3);
    this.m_closeBtn.on('click', this, this.removeSelf);
    this.ui_printBtn.on('click', this, this.print);
    this.ui_switchContent.on('click', this, this.switchContent);
    this.ui_loadTexture.on('click', this, this.loadTexture);
    this.ui_addItem.on('click', this, this.addItem);
  }

  addLog(text: string): void {
    this.ui_info.text += `${text}\n`;
  }
  print(): void {
    this.ui_info.text = '';
    const { ui_listPanel: panel, ui_content: content } = this;
    for (const [name, node] of Object.entries({
      listPanel: panel,
      'listPanel.content': content,
      listView: this.m_list,
    })) {
      this.addLog(`${name}.scrollRect:${JSON.stringify(node === panel ? scrollRect(panel) : null)}`);
      this.addLog(
        `${name}.viewport:${JSON.stringify({ x: node.x, y: node.y, width: node.width, height: node.height })}`,
      );
      this.addLog(`${name}.optimizeScrollRect:${!!(node as Scrolled).optimizeScrollRect}`);
    }
  }
  private switchContent(): void {
    const content: Scrolled = this.ui_content;
    content.optimizeScrollRect = !content.optimizeScrollRect;
  }
  loadTexture(): void {
    loader.load([{ url: TEXTURE_URL, type: 'image' }], (success: boolean) => {
      if (!success) return this.addLog(`加载失败:${TEXTURE_URL}`);
      this.m_texture = TEXTURE_URL;
      this.addLog('加载纹理完成!');
    });
  }
  addItem(): void {
    this.m_list.addChild(this.createItemView());
  }
  private createItemView(): Sprite {
    const item = new Sprite();
    item.size(100, 100);
    item.graphics.clip(0, 0, 100, 100).drawTexture(this.m_texture).endClip();
    return item;
  }
}

const scrollRect = ({ barH, barV, width, height }: Panel) => ({ x: barH.value, y: barV.value, width, height });
