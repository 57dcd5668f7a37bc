import { Image } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoPlant } from 'g2/info/InfoPlant';

/** A plant that stands on its foot. It doesn't grow by itself: its owner sets the record again. */
export class PlantPic extends Image {
  static readonly TYPE_UI = 'UI';
  static readonly TYPE_FURN = 'FURN';

  private m_userData: InfoPlant | null = null;

  /** The type tells whether it stands in a dialog, or on the furniture in the room. */
  constructor(private readonly m_type: string) {
    super();
  }

  setUserData(plant: InfoPlant | null): void {
    this.m_userData = plant;
    this.refreshView();
  }
  getUserData(): InfoPlant | null {
    return this.m_userData;
  }
  refreshView(): void {
    const row = this.m_userData && G2DataMgr.inst().lookupPlant(this.m_userData.getConfigID());
    if (!row) return Log.error(`PlantPic.refreshView():can't find plant with id:${this.m_userData?.getConfigID()}`);
    const isGrowing = this.m_userData!.getStatus() === Const.PLANT_STATUS_GROWING;
    const stage = isGrowing ? 'Growing' : 'Complete';
    this.skin = row[`${stage}Pic`];
    [this.pivotX, this.pivotY] = row[`${stage}PicPrivot`];
    const place = this.m_type === PlantPic.TYPE_UI ? 'UI' : 'Furn';
    this.scaleX = this.scaleY = row[`${stage}Pic${place}Scale`];
  }
}
