import type { Panel, View } from 'engine';
import type { InfoOutlook } from 'g2/info/InfoOutlook';
import { RoleFaceView } from './RoleFaceView';

interface FaceFrame extends View {
  m_avatarLayer: Panel;
}

/** Puts a face into the middle of a layout's avatar layer. */
export function framedFace(frame: new () => FaceFrame) {
  return class FramedFaceView extends frame {
    static readonly CAMERA_X = RoleFaceView.CAMERA_X;
    static readonly CAMERA_Y = RoleFaceView.CAMERA_Y;

    readonly m_roleFaceView: RoleFaceView;

    constructor(tags: readonly string[] | null = null) {
      super();
      const { width, height } = this.m_avatarLayer;
      this.m_roleFaceView = this.m_avatarLayer.addChild(new RoleFaceView(tags).pos(width / 2, height / 2));
    }

    setOutlook(outlook: InfoOutlook): void {
      this.m_roleFaceView.setOutlook(outlook);
    }
  };
}
