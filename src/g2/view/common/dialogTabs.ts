import { Tab } from 'g/ui/Tab';

/** Fills a bar with the tabs of a dialog, as wide as the bar allows. */
export function initDialogTabs(tab: Tab, labels: readonly string[], room = 700): void {
  const width = Math.min(189, Math.floor(room / Math.max(1, labels.length)) - 5);
  const button = { skin: 'ui/tab_107.png', width, height: 58, labelPadding: '5,0,0,0' };
  const buttons = labels.map(label => ({ ...button, label }));
  tab.init(buttons, Tab.HORIZONTAL, 5, '#939075,#939075,#dad3c2,#dad3c2', 24, 1);
}
