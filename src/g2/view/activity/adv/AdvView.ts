import { AdvViewUI } from 'ui/activity/adv/AdvViewUI';

/** There is nothing to advertise yet. */
export class AdvView extends AdvViewUI {}
