import { RoleFaceView3UI } from 'ui/common/RoleFaceView3UI';
import { framedFace } from './framedFace';

/** A face that fills its place, for screens with a frame of their own. */
export class RoleFaceView3 extends framedFace(RoleFaceView3UI) {}
