import { html, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class QuestItemViewUI extends layout(
  View,
  { width: 655, height: 154 },
  {
    ui_bg: image({ ...stretched('p_117'), width: 644, height: 154 }),
    m_name: label({ x: 20, y: 14, width: 392, text: '任务名称', fontSize: 24, bold: true, color: '#dad3c2' }),
    m_progress: label({ x: 470, y: 16, width: 150, text: '进度: 10/10', fontSize: 20, align: 'right' }),
    m_desHTML: html({ x: 20, y: 56, width: 602, height: 88 }),
  },
) {}
