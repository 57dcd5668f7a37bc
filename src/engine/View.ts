import { Sprite } from './Sprite';

/** Base of layouts and screens. */
export class View extends Sprite {}
