import { Image, View } from 'engine';
import { Log } from 'g/common/Log';
import type { Set } from 'g/common/Set';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoOutlook } from 'g2/info/InfoOutlook';
import { AvatarView } from './AvatarView';

/** The place of a figure: its point that lies on the view's position, in shares of its size, and its scale. */
export interface Dimention {
  ax: number;
  ay: number;
  scale: number;
}

/** Any figure as a whole: a picture or a paper doll. */
export class OutlookView extends View {
  // Places that show figures. Tables have a dimension for each.
  static readonly USAGE_AFFAIR = 'Affair';
  static readonly USAGE_BATTLE = 'Battle';
  static readonly USAGE_BATTLE_PREPARE = 'BattlePrepare';
  static readonly USAGE_BUST = 'Bust';
  static readonly USAGE_FACE = 'Face';
  static readonly USAGE_PET_WITH_ROLE = 'PetWithRole';
  static readonly USAGE_ZAIJU_WITH_ROLE = 'ZaijuWithRole';

  static readonly s_defaultDimention: Dimention = { ax: 0.5, ay: 0.5, scale: 1 };
  /** The dimension of all screens that show a role in full size. */
  static readonly roleDimention = (): Dimention => ({ ax: 0.489, ay: 0.476, scale: 0.95 });

  private m_picDisplay = new Image();
  private m_avatarDisplay = new AvatarView();
  private m_userData: InfoOutlook | null = null;
  private m_extraAvatars: Set<number> | null = null;

  constructor(
    private readonly m_usage: string | null = null,
    private readonly m_dimentionFetcher: (() => Dimention | null) | null = null,
  ) {
    super();
    this.addChild(this.m_picDisplay).visible = false;
    this.addChild(this.m_avatarDisplay).visible = false;
    this.m_picDisplay.on('loaded', this, this.updateSize);
  }

  /** A doll also shows the extra avatars. */
  setUserData(outlook: InfoOutlook | null, extraAvatars: Set<number> | null = null): void {
    if (figureOf(outlook) !== figureOf(this.m_userData)) this.forgetDoll();
    this.m_extraAvatars = extraAvatars;
    this.restyle(outlook);
  }
  /** For editors of faces: the old look stays until the pictures of the new one have come. */
  restyle(outlook: InfoOutlook | null): void {
    this.m_userData = outlook;
    this.refreshView();
  }
  /** A doll shows its old clothes until the new ones have come, but nobody may stand in for somebody else. */
  private forgetDoll(): void {
    this.m_avatarDisplay.destroy();
    this.m_avatarDisplay = this.addChild(new AvatarView());
  }
  getUserData(): InfoOutlook | null {
    return this.m_userData;
  }

  getDimention(): Dimention | null {
    if (this.m_dimentionFetcher) return this.m_dimentionFetcher();
    return OutlookView.decideDimention(this.m_userData, this.m_usage);
  }
  /** A row of Outlook may have a dimension of its own; all other dolls share those of the Game table. */
  static decideDimention(outlook: InfoOutlook | null, usage: string | null = null): Dimention | null {
    if (!outlook) return logDimention('null _outlookInfo.', null);
    const { originType, actualType, configID } = outlook;
    if (originType === Const.OUTLOOK_TYPE_PIC) return OutlookView.s_defaultDimention;
    if (originType === Const.OUTLOOK_TYPE_AVATAR) return dollDimention(usage);
    if (originType !== Const.OUTLOOK_TYPE_CONFIG) {
      return logDimention(`unsupported originType:${originType}`, OutlookView.s_defaultDimention);
    }
    const row = G2DataMgr.inst().lookupOutlook(configID);
    if (!row) return logDimention(`can't find outlook config with id:${configID}`, null);
    const own = usage ? parseDimention(row[`Dimention${usage}`]) : null;
    if (own) return own;
    if (actualType === Const.OUTLOOK_TYPE_AVATAR) return dollDimention(usage);
    if (actualType !== Const.OUTLOOK_TYPE_PIC) logDimention(`unsupported actualType:${actualType}`, null);
    return OutlookView.s_defaultDimention;
  }

  refreshView(): void {
    this.m_picDisplay.skin = '';
    this.m_picDisplay.visible = false;
    this.m_avatarDisplay.clear();
    this.m_avatarDisplay.visible = false;

    const { ax, ay, scale } = this.getDimention() ?? OutlookView.s_defaultDimention;
    this.anchorX = ax;
    this.anchorY = ay;
    this.scaleX = this.scaleY = scale;

    if (!this.m_userData) return logRefresh('null this.m_userData.');
    const { actualType } = this.m_userData;
    if (actualType === Const.OUTLOOK_TYPE_PIC) this.renderPic();
    else if (actualType === Const.OUTLOOK_TYPE_AVATAR) this.renderAvatar();
    else logRefresh(`invalid actualType:${actualType}`);
  }
  /** Places a picture. The size of one with a file of its own is only known once it has come. */
  renderPic(): void {
    this.m_picDisplay.visible = true;
    this.m_picDisplay.skin = this.m_userData!.pic;
    this.updateSize();
  }
  renderAvatar(): void {
    this.m_avatarDisplay.visible = true;
    const avatars = Common.getAvatarIdsFromOutlook(this.m_userData!);
    if (this.m_extraAvatars) avatars.mergeSet(this.m_extraAvatars);
    this.m_avatarDisplay.setAvatars(avatars);
    this.updateSize();
  }
  updateSize(): void {
    const { width, height } = this.m_picDisplay.visible ? this.m_picDisplay : this.m_avatarDisplay;
    this.size(width, height);
  }
}

/** Names the person, whatever clothes the figure wears. */
function figureOf(outlook: InfoOutlook | null): string {
  const { keys = [], values = [] } = outlook?.getNielian() ?? {};
  return [outlook?.configID, outlook?.getGender(), ...keys, ...values].join();
}

/** A cell with anchor x and y, and the scale if it isn't 1. */
function parseDimention(cell: readonly number[] | null | undefined): Dimention | null {
  if (!cell || cell.length < 2) return null;
  const [ax, ay, scale = 1] = cell;
  return { ax, ay, scale };
}
function dollDimention(usage: string | null): Dimention | null {
  return parseDimention(G2DataMgr.inst().lookupGame(`AvatarDimention${usage ?? OutlookView.USAGE_BATTLE}`));
}

function logDimention(message: string, answer: Dimention | null): Dimention | null {
  Log.error(`OutlookView.decideDimention:${message}`);
  return answer;
}
function logRefresh(message: string): void {
  Log.error(`OutlookView.refreshView():${message}`);
}
