import { layout, View } from 'engine';
import { announcement } from 'ui/activity/festival';

export class Qifu2ViewUI extends layout(View, { width: 710, height: 1000 }, announcement(0, 0, 672)) {}
