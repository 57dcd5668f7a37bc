/*
 * Fills parts of pet views that the caller owns: one function draws a figure from a row of the
 * outlook table, the other writes name, quality picture and frame into a cell. Neither keeps
 * state, so a cell can be filled again for another pet.
 */
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { showFitting } from 'g2/view/common/changeCell';
import type { OutlookView } from 'g2/view/common/OutlookView';
import type { RoleChangeCreatePetUI } from 'ui/common/RoleChangeCreatePetUI';

/** Draws a row of PetOutlook; without one the figure stays as it is. */
export function showPetOutlook(figure: OutlookView, petOutlookCfgID: number): void {
  const row = G2DataMgr.inst().lookupPetOutlook(petOutlookCfgID);
  if (row) figure.setUserData(InfoOutlook.ofConfig(row.Outlook));
  else Log.error(`showPetOutlook():can't find petOutlook config with id:${petOutlookCfgID}`);
}

/**
 * Names just the parts that get written, so a larger view can be passed as long as it has these
 * three.
 */
type FaceCell = Pick<RoleChangeCreatePetUI, 'ui_bg' | 'ui_name' | 'ui_quality'>;
export function showNameAndQuality({ ui_bg, ui_name, ui_quality }: FaceCell, name: string, quality: number): void {
  showFitting(ui_name, name, 20, 94);
  ui_quality.skin = Const.getPetQualityPic(quality);
  ui_bg.skin = Const.getPetQualityFrame(quality);
}
