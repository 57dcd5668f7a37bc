import { Dialog, layout } from 'engine';
import { blocker, shade } from './parts';

/** Base of dialogs that cover the whole stage: nothing behind them can be touched, and no tap beside them closes them. */
export class CoverDialogUI extends layout(
  Dialog,
  { width: 750, height: 1334 },
  { ui_shade: shade(), block: blocker() },
) {}
