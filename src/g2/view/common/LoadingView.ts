import { registerView } from 'engine';
import { LoadingViewUI } from 'ui/common/LoadingViewUI';

export class LoadingView extends LoadingViewUI {
  setText(text: string): void {
    this.m_textLabel.text = text;
  }
}
registerView('g2.view.common.LoadingView', LoadingView);
