/*
 * Lays out one league in the trial ranking, with its flag.
 */
import { image, layout, View } from 'engine';
import { NAME_X, trialRow } from './trialRow';

/**
 * The flag is centred in the height: 7 + 56 + 7 = 70.
 */
export class SLRankItemViewUI extends layout(
  View,
  { width: 690, height: 70 },
  { ...trialRow(690, 70, NAME_X.league), ui_flag: image({ x: 132, y: 7, width: 48, height: 56 }) },
) {}
