import { Image, loader } from 'engine';
import { TestTextureScene1UI } from 'ui/test/TestTextureScene1UI';

const PICTURES = Array.from({ length: 20 }, (_, i) => `test/${i + 1}.jpg`);

/** Tries whether released pictures, or destroyed images, give their memory back. */
export class TestTextureScene1 extends TestTextureScene1UI {
  constructor() {
    super();
    this.ui_loadBtn.on('click', this, this.loadTextures);
    this.ui_clearBtn.on('click', this, this.clearTextre);
    this.ui_destroyNode.on('click', this, () => this.ui_imgPH.destroyChildren());
    this.ui_closeBtn.on('click', this, () => this.destroy());
  }
  private loadTextures(): void {
    this.ui_imgPH.destroyChildren();
    for (const [i, path] of PICTURES.entries()) {
      this.ui_imgPH.addChild(new Image(path)).pos(10 * (i + 1), 10 * (i + 1));
    }
  }
  clearTextre(): void {
    for (const path of PICTURES) loader.release(path);
  }
}
