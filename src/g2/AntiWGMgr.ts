import type { Sprite } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';

/** A factor of 1, or a probability of 100 %. */
const ONE = 10000;

/** Lets buttons look a little different each time, so that a program can't find them by their pixels. */
export class G2AntiWGMgr {
  static ENABLE = false;
  static readonly RATIO = 2000;
  static readonly ALPHA_MIN = 9000;
  static readonly SCALE_MIN = 9500;
  static readonly SCALE_MAX = 10500;
  static readonly DEFAULT_CHANGE_ALPHA = false;
  static readonly DEFAULT_CHANGE_SCALE = true;

  private static s_inst: G2AntiWGMgr | null = null;

  static inst(): G2AntiWGMgr {
    G2AntiWGMgr.s_inst ??= new G2AntiWGMgr();
    return G2AntiWGMgr.s_inst;
  }

  confound(
    node: Sprite | null,
    ratio = G2AntiWGMgr.RATIO,
    changeAlpha = G2AntiWGMgr.DEFAULT_CHANGE_ALPHA,
    changeScale = G2AntiWGMgr.DEFAULT_CHANGE_SCALE,
  ): void {
    if (!G2AntiWGMgr.ENABLE) return;
    if (!node) return Log.error('AntiWGMgr.confond():null _node.');
    if (ratio < ONE && Common.intRandWithRange(1, ONE) > ratio) return;
    if (changeAlpha) node.alpha = Common.intRandWithRange(G2AntiWGMgr.ALPHA_MIN, ONE) / ONE;
    if (changeScale) {
      node.scaleX = node.scaleY = Common.intRandWithRange(G2AntiWGMgr.SCALE_MIN, G2AntiWGMgr.SCALE_MAX) / ONE;
    }
  }
}
