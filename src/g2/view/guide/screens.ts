import { Dialog } from 'engine';
import { BattlePlayerControllerView } from 'g2/battle/view/BattlePlayerControllerView';
import { BattlePrepareView } from 'g2/battle/view/BattlePrepareView';
import { AffairView } from 'g2/view/affair/AffairView';
import { BottomBannerView } from 'g2/view/BottomBannerView';
import { CampMoveSelectDialog } from 'g2/view/camp/CampMoveSelectDialog';
import { CampSceneView } from 'g2/view/camp/CampSceneView';
import { NearbyCampDialog } from 'g2/view/camp/NearbyCampDialog';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { EquipModifyDialog } from 'g2/view/equip_modify/EquipModifyDialog';
import { CreateFurnDialog } from 'g2/view/furn/CreateFurnDialog';
import { FurnFrameDialog } from 'g2/view/furn/FurnFrameDialog';
import { FurnFuncMakeView_SelectDialog } from 'g2/view/furn/FurnFuncMakeView_SelectDialog';
import { MapPanel } from 'g2/view/map/MapPanel';
import { MapRegionView } from 'g2/view/map/MapRegionView';
import { EquipSelectDialog } from 'g2/view/node/role/EquipSelectDialog';
import { SkillSelectDialog } from 'g2/view/node/role/tabviewskill/SkillSelectDialog';
import { TabViewRole } from 'g2/view/node/TabViewRole';
import { NodeSceneView } from 'g2/view/node/tabviewnode/NodeSceneView';
import { NPCDialog } from 'g2/view/npc/NPCDialog';
import { TalkPlayer } from 'g2/view/talks/TalkPlayer';

/** Screens by the names in the guide's table: a built client has no class names. */
export const screens = {
  AffairView,
  BattlePlayerControllerView,
  BattlePrepareView,
  BottomBannerView,
  CampMoveSelectDialog,
  CampSceneView,
  ConfirmDialog,
  CreateFurnDialog,
  Dialog,
  EquipModifyDialog,
  EquipSelectDialog,
  FurnFrameDialog,
  FurnFuncMakeView_SelectDialog,
  MapPanel,
  MapRegionView,
  NearbyCampDialog,
  NodeSceneView,
  NPCDialog,
  SkillSelectDialog,
  TabViewRole,
  TalkPlayer,
};
