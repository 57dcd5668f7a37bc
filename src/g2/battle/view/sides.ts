import { Const } from 'g2/define/Const';

// What differs between the left and the right side of the battle screen.

/** Also the colour of a side's bars. */
const COLORS = [Const.BATTLE_GROUP_1_COLOR, Const.BATTLE_GROUP_2_COLOR];

export const colorOfSide = (side: number): string => COLORS[side];
