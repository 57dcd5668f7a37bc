import { Const } from 'g2/define/Const';

// Differences between the left and the right side of the battle screen.

/** Colours of a side's names and bars. */
const COLORS = [Const.BATTLE_GROUP_1_COLOR, Const.BATTLE_GROUP_2_COLOR];

export const colorOfSide = (side: number): string => COLORS[side];
