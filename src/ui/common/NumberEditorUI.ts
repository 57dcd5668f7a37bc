/*
 * A field for a number of up to four digits, between a button to lower it and one to raise it.
 */
import { button, layout, View } from 'engine';
import { textField, thumbArea } from './parts';

/**
 * The touch areas are 76 wide on buttons of 58, and the extra 18 units point outwards: the left
 * one covers -18 to 58, the right one 142 to 218. The field from 62 to 138 stays free.
 */
export class NumberEditorUI extends layout(
  View,
  { width: 200, height: 58 },
  {
    ui_subBtn: button({ skin: 'ui/btn_sub.png', width: 58, height: 58 }, { ui_subArea: thumbArea(-18) }),
    ui_input: textField({
      x: 62,
      y: 4,
      width: 76,
      height: 50,
      padding: '0,0,0,0',
      align: 'center',
      fontSize: 20,
      prompt: '9999',
      maxChars: 4,
      restrict: "'0-9'",
      digits: true,
    }),
    ui_plusBtn: button({ x: 142, skin: 'ui/btn_add.png', width: 58, height: 58 }, { ui_plusArea: thumbArea(0) }),
  },
) {}
