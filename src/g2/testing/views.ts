// What managers make as they start. The client registers all views before.
import 'g2/view/msg/MsgFullView';
import 'g2/view/msg/MsgMainView';
import 'g2/view/scroll_msg/ScrollMsgView';
