import { CheckBox, registerView } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoRoleNeigua } from 'g2/info/InfoRoleNeigua';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NeiguaMgr } from 'g2/NeiguaMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { NumberEditorView } from 'g2/view/common/NumberEditorView';
import { NeiguaSettingDialogUI } from 'ui/neigua/NeiguaSettingDialogUI';
import { textColor } from 'ui/textColor';

const { HUG_THRESHOLD_MAX, NEIGUA_BATTLE_WAIT_TIME_MIN } = Const;
const [ENG_THRESHOLD_MAX, BATTLE_WAIT_TIME_MAX] = [200, 30];

/** Settings of auto-play, and its start. Changes are saved however the dialog closes. */
export class NeiguaSettingDialog extends NeiguaSettingDialogUI {
  private readonly m_neiguaInfoBefore = new InfoRoleNeigua();
  private readonly m_neiguaInfoAfter = new InfoRoleNeigua();
  private readonly m_engThresholdNE = new NumberEditorView(1, 1, ENG_THRESHOLD_MAX);
  private readonly m_hugThresholdNE = new NumberEditorView(1, 1, HUG_THRESHOLD_MAX);
  private readonly m_battleWaitTimeNE = new NumberEditorView(
    NEIGUA_BATTLE_WAIT_TIME_MIN,
    NEIGUA_BATTLE_WAIT_TIME_MIN,
    BATTLE_WAIT_TIME_MAX,
  );
  private m_nodeOptionChecks: CheckBox[] = [];

  private readonly m_checks = [
    ['autoExplore', this.ui_autoExploreCheck],
    ['nightStopExplore', this.ui_nightStopExploreCheck],
    ['autoRecoverEng', this.ui_autoRecoverEngChk],
    ['autoRecoverHug', this.ui_autoRecoverHugCheck],
    ['autoApplyTeamReq', this.ui_autoApplyTeamReqChk],
    ['movebackInBattle', this.ui_movebackInBattleChk],
    ['autoRequestAss', this.ui_autoRequestAssChk],
    ['stopWhileBagFull', this.ui_stopWhileBagFullChk],
    ['autoDropWhiteEquips', this.ui_autoDropWhiteEquipsChk],
    ['autoDropGreenEquips', this.ui_autoDropGreenEquipsChk],
  ] as const;
  private readonly m_numbers = [
    ['engThreshold', this.m_engThresholdNE],
    ['hugThreshold', this.m_hugThresholdNE],
    ['battleWaitTime', this.m_battleWaitTimeNE],
  ] as const;

  constructor() {
    super();
    this.ui_engThresholdPH.addChild(this.m_engThresholdNE);
    this.ui_hugThresholdPH.addChild(this.m_hugThresholdNE);
    this.ui_battleWaitTimePH.addChild(this.m_battleWaitTimeNE);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_startBtn.on('click', this, this.onStartBtnClick);
    this.ui_helpBtn.on('click', this, this.onHelpBtnClick);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  private onEnter(): void {
    const live = G2NeiguaMgr.inst().getRoleNeiguaInfo();
    if (!live) return Log.error('NeiguaSettingDialog.onEnter():null roleNeiguaInfo.');
    this.m_neiguaInfoBefore.assign(live);
    this.m_neiguaInfoAfter.assign(live);
    this.refreshView();
    this.refreshNodeOptions();
  }
  /** After a logout there is no role to save them for. */
  private onExit(): void {
    if (!G2NeiguaMgr.inst().getRoleNeiguaInfo()) return;
    this.collectData();
    if (!this.m_neiguaInfoAfter.isEqual(this.m_neiguaInfoBefore)) G2NeiguaMgr.inst().save(this.m_neiguaInfoAfter);
  }

  refreshView(): void {
    for (const [name, box] of this.m_checks) box.selected = this.m_neiguaInfoAfter[name];
    for (const [name, editor] of this.m_numbers) editor.setNumberInput(this.m_neiguaInfoAfter[name]);
  }
  /** 0 while the role isn't at a node. */
  private getNodeID(): number {
    const posType = G2RoleMgr.inst().getMyRolePosType();
    if (posType === Const.POS_TYPE_NODE) return G2RoleMgr.inst().getMyRoleNodeID();
    Log.error(`NeiguaSettingDialog.getNodeID():invalid posType:${posType}`);
    return 0;
  }
  /** Choices made at another node don't count here. */
  private refreshNodeOptions(): void {
    for (const box of this.m_nodeOptionChecks) box.destroy();
    this.m_nodeOptionChecks = [];
    const nodeID = this.getNodeID();
    if (nodeID <= 0) return;
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (!node) {
      return Log.error(`NeiguaSettingDialog.refreshNodeOptions():can't find node config with id:${nodeID}`);
    }
    const { nodeID: chosenAt, nodeOptions } = this.m_neiguaInfoAfter;
    const place = this.ui_nodeOptions;
    const count = node.GJOptionNames.length;
    const { poss } = Common.tableLayout(24, 10, 0, 0, 20, 10, 250, 30, 2, count, place.width, place.height);
    this.m_nodeOptionChecks = node.GJOptionNames.map((name, i) => {
      const box = this.makeCheck(TEXT(name));
      box.selected = chosenAt === nodeID && nodeOptions.contain(i);
      return place.addChild(box.pos(poss[i].x, poss[i].y));
    });
  }
  private makeCheck(name: string): CheckBox {
    const look = {
      skin: 'ui/checkbox_01.png',
      label: name,
      labelSize: 20,
      labelBold: false,
      labelColors: textColor.title,
    };
    return Object.assign(new CheckBox(), look);
  }

  private collectData(): void {
    const after = this.m_neiguaInfoAfter;
    for (const [name, box] of this.m_checks) after[name] = box.selected;
    for (const [name, editor] of this.m_numbers) after[name] = editor.getNumberInput();
    after.nodeID = this.getNodeID();
    after.nodeOptions.clear();
    for (const [i, box] of this.m_nodeOptionChecks.entries()) if (box.selected) after.nodeOptions.put(i);
    G2NeiguaMgr.inst().getRoleNeiguaInfo()?.assign(after);
  }
  private onStartBtnClick(): void {
    this.collectData();
    this.close();
    G2NeiguaMgr.inst().start();
  }
  private onHelpBtnClick(): void {
    const [title, content, button] = ['@C_NEIGUASETTING_ONHELP', '@C_NEIGUASETTING_ONHELP2', '@C_CONFIRM_SURE'];
    G2ViewMgr.inst().showInfoDialog(TEXT(title), TEXT(content), TEXT(button));
  }
}
registerView('g2.view.neigua.NeiguaSettingDialog', NeiguaSettingDialog);
