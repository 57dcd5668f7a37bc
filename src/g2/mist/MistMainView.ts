import { View } from 'engine';

/** What the player sees and does during an expedition into the mist, over the main scene. */
export class MistMainView extends View {}
