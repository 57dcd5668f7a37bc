import { layout, View } from 'engine';
import { trialRow } from './trialRow';

export class SLRankItemViewUI extends layout(View, { width: 690, height: 70 }, trialRow(690, 70)) {}
