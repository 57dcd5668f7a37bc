import { layout, View } from 'engine';
import { announcement } from 'ui/activity/festival';

export class MazeInfoViewUI extends layout(View, { width: 710, height: 1000 }, announcement(0, 0, 672)) {}
