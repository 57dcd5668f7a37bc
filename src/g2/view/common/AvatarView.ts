import { type Callback, Image, loader, Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoOutlook } from 'g2/info/InfoOutlook';

/** A paper doll: pictures of a figure's body and clothes, one over the other in a box of fixed size. */
export class AvatarView extends Sprite {
  static readonly WIDTH = 520;
  static readonly HEIGHT = 780;

  /** With tags it shows only the parts that have one of them. */
  private m_tags: Set<string> | null = null;
  private m_avatarPartViews: Image[] = [];

  constructor() {
    super();
    this.size(AvatarView.WIDTH, AvatarView.HEIGHT);
    this.flat = true;
  }

  /** Fetches all pictures of a figure. */
  static preload(outlook: InfoOutlook, complete?: Callback): void {
    const parts = new AvatarView().listParts(Common.getAvatarIdsFromOutlook(outlook)).array();
    loader.load(
      parts.map(id => ({ url: lookupPart(id)!.Pic, type: 'image' })),
      complete,
    );
  }

  /** Adds to the doll's tags. */
  setTags(tags: readonly string[]): void {
    this.m_tags ??= new Set();
    this.m_tags.mergeArray(tags);
  }
  filterTag(tags: readonly string[] | null | undefined): boolean {
    if (!this.m_tags || this.m_tags.isEmpty()) return true;
    return !!tags?.some(tag => this.m_tags!.contain(tag));
  }

  /** Rows of Avatar. The figure on stage changes when all pictures of the new one have come. */
  setAvatars(avatarIds: Set<number>): void {
    this.clear();
    for (const id of this.listParts(avatarIds).array()) this.addPart(id);
  }
  /** Parts that a filter leaves out don't hide other parts either. */
  private listParts(avatarIds: Set<number>): Set<number> {
    const parts = new Set<number>();
    for (const avatarID of avatarIds.array()) {
      const avatar = G2DataMgr.inst().lookupDic('Avatar', avatarID);
      if (!avatar) logMissing(`can't find avatar config with id:${avatarID}`);
      else if (!avatar.AvatarParts) logMissing(`null avatar parts of avatar:${avatarID}`);
      for (const id of avatar?.AvatarParts ?? []) {
        const part = lookupPart(id);
        if (!part) logMissing(`can't find part config with id:${id}`);
        else if (this.filterTag(part.Tags)) parts.put(id);
      }
    }
    const conflicts = parts.array().flatMap(id => lookupPart(id)!.ConflictAvatars ?? []);
    for (const id of conflicts) parts.remove(id);
    return parts;
  }
  private addPart(id: number): void {
    const { Pic, Zorder, X, Y } = lookupPart(id)!;
    const view = new Image(Pic);
    view.zOrder = Zorder;
    this.m_avatarPartViews.push(this.addChild(view.pos(X, Y)));
  }

  clear(): void {
    for (const view of this.m_avatarPartViews) view.destroy();
    this.m_avatarPartViews = [];
  }
}

const lookupPart = (id: number) => G2DataMgr.inst().lookupDic('AvatarPart', id);

function logMissing(message: string): void {
  Log.error(`AvatarView.setAvatar():${message}`);
}
