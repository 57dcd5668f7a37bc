/*
 * Lists friend requests; the text for none covers the same rectangle, so it belongs to an empty
 * list.
 */
import { layout, View } from 'engine';
import { inset, listPanel, noneText } from 'ui/common/parts';

export class FriendRequestViewUI extends layout(
  View,
  { width: 722, height: 850 },
  {
    ui_ground: inset(0, 0, 720, 832),
    ui_listPanel: listPanel({ x: 33, y: 8, width: 655, height: 795 }),
    ui_noneText: noneText(33, 8, 655, 795, '现在没有人申请加你为好友。'),
  },
) {}
