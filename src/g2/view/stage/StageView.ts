import { createView, isView, type Sprite, View } from 'engine';
import { Log } from 'g/common/Log';

/** Scenery in layers: the larger one is, the farther it travels with the camera. */
export class StageView extends View {
  private m_stageView: View | null = null;
  /** Layers, the farthest one first. */
  private m_layers: readonly Sprite[] = [];

  /** Shows a layout, by its full name, in place of the last one. The children of its "layers" are the layers. */
  loadStage(stageName: string): void {
    this.m_stageView?.destroy();
    this.m_stageView = isView(stageName) ? this.addChild(createView(stageName) as View) : null;
    this.m_layers = this.m_stageView?.childByName('layers')?.children ?? [];
    if (!this.m_layers.length) Log.error(`StageView.loadStage():can't find layers of:${stageName}`);
    this.setCamera(0, 0);
  }

  /** 0 shows the left and upper ends of all layers, 1 the right and lower ones. */
  setCamera(px: number, py: number): void {
    for (const layer of this.m_layers) {
      layer.pos(-px * (layer.width - this.width), -py * (layer.height - this.height));
    }
  }
}
