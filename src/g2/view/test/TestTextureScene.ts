import { loader } from 'engine';
import { TestTextureSceneUI } from 'ui/test/TestTextureSceneUI';

/** Tries whether an image can still show a picture that has been released. */
export class TestTextureScene extends TestTextureSceneUI {
  static readonly TEXTURE_URL = 'test/1.jpg';

  constructor() {
    super();
    this.ui_setBtn.on('click', this, () => (this.ui_image.skin = TestTextureScene.TEXTURE_URL));
    this.ui_clear.on('click', this, this.clearTextre);
    this.ui_keepClearStart.on('click', this, () => this.timer.loop(1, this, this.clearTextre));
    this.ui_keepClearStop.on('click', this, () => this.timer.clear(this, this.clearTextre));
    this.ui_close.on('click', this, () => this.destroy());
  }
  clearTextre(): void {
    loader.release(TestTextureScene.TEXTURE_URL);
  }
}
