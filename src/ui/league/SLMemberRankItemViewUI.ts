/*
 * Lays out one row of SLMemberRankDialogUI, as wide as its panel.
 */
import { layout, View } from 'engine';
import { NAME_X, trialRow } from './trialRow';

export class SLMemberRankItemViewUI extends layout(View, { width: 680, height: 65 }, trialRow(680, 65, NAME_X.role)) {}
