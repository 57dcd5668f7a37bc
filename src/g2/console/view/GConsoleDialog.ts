import { registerView, wrapText } from 'engine';
import type { GConsoleOutputInterface, GConsoleProcessor } from 'g2/console/GConsoleProcessor';
import { GConsoleDialogUI } from 'ui/console/GConsoleDialogUI';
import { LogItem } from './LogItem';

/** The developers' console: a line to type commands into, and what they print. */
export class GConsoleDialog extends GConsoleDialogUI implements GConsoleOutputInterface {
  constructor(private readonly m_processor: GConsoleProcessor) {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_sendBtn.on('click', this, this.onSubmit);
    this.ui_input.on('enter', this, this.onSubmit);
  }

  /** Each line of the text is a row; a long one fills several. */
  print(text: string): void {
    for (const line of wrapText(text, LogItem.FONT_SIZE, LogItem.WIDTH)) {
      const row = new LogItem();
      row.setLog(line);
      this.ui_list.addRow(row);
    }
    this.ui_list.scrollTo(0, this.ui_list.barV.max);
  }
  cls(): void {
    this.ui_list.clearRows();
  }

  private onSubmit(): void {
    const line = this.ui_input.text;
    this.ui_input.text = '';
    this.ui_input.focus = true;
    // Only the command's word is shown: some commands are typed with a password.
    this.print(`> ${line.split(' ')[0]}`);
    // In a frame of its own. Run by the tap itself, the command would keep the button waiting for the server's answer.
    this.timer.nextFrame(this, this.run, [line], { replace: false });
  }
  private run(line: string): void {
    this.m_processor.input(line, this);
  }
}
registerView('g2.console.view.GConsoleDialog', GConsoleDialog);
