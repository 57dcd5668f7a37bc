import { RoleFaceView1UI } from 'ui/common/RoleFaceView1UI';
import { framedFace } from './framedFace';

/** A face in a frame, for lists of players. */
export class RoleFaceView1 extends framedFace(RoleFaceView1UI) {}
