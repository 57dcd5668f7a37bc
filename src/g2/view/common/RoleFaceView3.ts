import type { InfoOutlook } from 'g2/info/InfoOutlook';
import { RoleFaceView3UI } from 'ui/common/RoleFaceView3UI';
import { RoleFaceView } from './RoleFaceView';

/** A face that fills its place, for those who bring a frame of their own. */
export class RoleFaceView3 extends RoleFaceView3UI {
  static readonly CAMERA_X = RoleFaceView.CAMERA_X;
  static readonly CAMERA_Y = RoleFaceView.CAMERA_Y;

  private m_roleFaceView: RoleFaceView;

  constructor(tags: readonly string[] | null = null) {
    super();
    const { width, height } = this.m_avatarLayer;
    this.m_roleFaceView = this.m_avatarLayer.addChild(new RoleFaceView(tags).pos(width / 2, height / 2));
  }

  setOutlook(outlook: InfoOutlook): void {
    this.m_roleFaceView.setOutlook(outlook);
  }
}
