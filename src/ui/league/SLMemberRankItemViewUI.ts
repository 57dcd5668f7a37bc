import { layout, View } from 'engine';
import { trialRow } from './trialRow';

export class SLMemberRankItemViewUI extends layout(View, { width: 680, height: 65 }, trialRow(680, 65)) {}
