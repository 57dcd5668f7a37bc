import { layout, View } from 'engine';
import { showcaseIcon } from 'ui/common/showcase';

export class SpecialWeaponSlotViewUI extends layout(View, { width: 100, height: 100 }, showcaseIcon) {}
