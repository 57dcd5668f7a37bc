// Registers the views that managers make as they start.
import 'g2/view/msg/MsgFullView';
import 'g2/view/msg/MsgMainView';
import 'g2/view/scroll_msg/ScrollMsgView';
