import { layout, View } from 'engine';
import { announcement } from './festival';

export class ActivityFestivalInfoViewUI extends layout(View, { width: 710, height: 1000 }, announcement(0, 0, 672)) {}
