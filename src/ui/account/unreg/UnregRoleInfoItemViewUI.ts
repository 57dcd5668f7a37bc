import { image, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { column } from './parts';

export class UnregRoleInfoItemViewUI extends layout(
  View,
  { width: 686, height: 60 },
  {
    ui_bg: image({ ...stretched('bg_black'), width: 686, height: 60, alpha: 0.28 }),
    ui_serverNameLabel: column('server', 60),
    ui_roleNameLabel: column('role', 60),
    ui_roleLevelLabel: column('level', 60),
    ui_roleStuta: column('status', 60),
  },
) {}
