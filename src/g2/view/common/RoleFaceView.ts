import { Common } from 'g2/common/Common';
import type { InfoOutlook } from 'g2/info/InfoOutlook';
import { AvatarView } from './AvatarView';

/** A paper doll that stands with its face on the view's position. With the tag "FACE" it is only a head. */
export class RoleFaceView extends AvatarView {
  static readonly CAMERA_X = 236;
  static readonly CAMERA_Y = 96;

  constructor(tags: readonly string[] | null = null) {
    super();
    this.pivotX = RoleFaceView.CAMERA_X;
    this.pivotY = RoleFaceView.CAMERA_Y;
    if (tags) this.setTags(tags);
  }

  setOutlook(outlook: InfoOutlook): void {
    this.setAvatars(Common.getAvatarIdsFromOutlook(outlook));
  }
}
