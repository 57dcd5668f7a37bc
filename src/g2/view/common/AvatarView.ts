import { Image, loader, Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { G2DataMgr } from 'g2/DataMgr';

/** A paper doll: pictures of all that a figure is and wears, one over the other in a box of fixed size. */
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

  /** Fetches pictures, so that a figure has them at once when it puts these avatars on. */
  static preload(avatarIds: readonly number[]): void {
    const parts = avatarIds.flatMap(id => G2DataMgr.inst().lookupDic('Avatar', id)?.AvatarParts ?? []);
    loader.load(parts.flatMap(id => lookupPart(id) ?? []).map(({ Pic }) => ({ url: Pic, type: 'image' })));
  }

  /** Adds to the tags that it has. */
  setTags(tags: readonly string[]): void {
    this.m_tags ??= new Set();
    this.m_tags.mergeArray(tags);
  }
  filterTag(tags: readonly string[] | null | undefined): boolean {
    if (!this.m_tags || this.m_tags.isEmpty()) return true;
    return !!tags?.some(tag => this.m_tags!.contain(tag));
  }

  /** Rows of Avatar. */
  setAvatars(avatarIds: Set<number>): void {
    this.clear();
    const parts = this.listParts(avatarIds);
    const conflicts = parts.array().flatMap(id => lookupPart(id)?.ConflictAvatars ?? []);
    for (const id of conflicts) parts.remove(id);
    for (const id of parts.array()) this.addPart(id);
  }
  /** What a filter hides doesn't hide others either. */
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
    return parts;
  }
  private addPart(id: number): void {
    const part = lookupPart(id);
    if (!part) return logMissing(`can't find avatar part config with id:${id}`);
    const view = new Image(part.Pic);
    view.zOrder = part.Zorder;
    this.m_avatarPartViews.push(this.addChild(view.pos(part.X, part.Y)));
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
