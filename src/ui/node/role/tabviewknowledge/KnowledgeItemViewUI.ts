/*
 * Lays out one list row of a knowledge, with the shared parts at offset 0.
 */
import { image, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { knowledgeParts } from './knowledgeParts';

/**
 * ui_expView, ui_maxLv and ui_preKnowledge overlap in the upper right corner, so at most one of
 * them can show legibly.
 */
export class KnowledgeItemViewUI extends layout(
  View,
  { width: 652, height: 143 },
  { ui_bg: image({ ...stretched('p_117'), width: 652, height: 143 }), ...knowledgeParts(0, 0) },
) {}
