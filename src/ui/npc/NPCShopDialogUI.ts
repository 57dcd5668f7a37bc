/*
 * Lays out a person's shop: a list of goods under an awning, with the friendship above.
 */
import { Dialog, image, layout } from 'engine';
import { actionButton, dialogFrame, inset, listPanel } from 'ui/common/parts';
import { hint, relationshipLine } from './tradeParts';

/**
 * The order of parts is the order of drawing: ui_counter comes first and lies behind the frame,
 * ui_awning comes after the list, so that rows scroll beneath it.
 */
export class NPCShopDialogUI extends layout(
  Dialog,
  { width: 750, height: 980 },
  {
    ui_counter: image({ y: -128, skin: 'ui/shop_counter.png' }),
    ...dialogFrame(750, 980, '--'),
    ...relationshipLine('ui_rs'),
    ui_ground: inset(16, 118, 718, 741),
    ui_listPanel: listPanel({ x: 34, y: 160, width: 691, height: 697 }),
    ui_awning: image({ x: 16, y: 116, skin: 'ui/shop_awning.png' }),
    ui_hint: hint('提示：可以在交互-NPC界面直接进行交易操作', 864),
    ui_closeBtn1: actionButton('other', 275, 898, 200, '关 闭'),
  },
) {}
