import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2CampMgr } from './CampMgr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import type { InfoCampFurn } from './info/InfoCampFurn';
import type { InfoCampNodeDetail } from './info/InfoCampNodeDetail';
import type { InfoCISSOps } from './info/InfoCISSOps';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';

/** Planting and harvesting. */
export class G2PlantMgr extends Manager {
  init(): void {}

  plant(
    furnID: string,
    plantCfgID: number,
    slots: Maybe<readonly number[]>,
    cost: Maybe<InfoCISSOps>,
    complete: Callback = null,
  ): void {
    if (!cost) return Log.error('PlantMgr.plant():null _cost');
    if (!slots?.length) return Log.error('PlantMgr.plant():null _slots.');
    const request = { furnID, plantCfgID, slots: [...slots], cissCost: cost.toOBJ() };
    this.ask(G2NetMgr.NET_RPC_PLANT, request, reply => this.takeOver('plant', furnID, reply, complete));
  }
  harvestAll(furnID: string, slots: Maybe<readonly number[]>, complete: Callback = null): void {
    if (!slots?.length) return Log.error(`PlantMgr.harvestAll():${slots ? 'empty' : 'null'} _slots`);
    const request = { furnID, slots: [...slots] };
    this.ask(G2NetMgr.NET_RPC_PLANT_HARVEST_ALL, request, reply =>
      this.takeOver('harvestAll', furnID, reply, complete),
    );
  }
  private takeOver(
    method: string,
    furnID: string,
    { slots, plants }: Messages['NetPack_Plant_RSP'] | Messages['NetPack_PlantHarvestAll_RSP'],
    complete: Callback,
  ): void {
    if (this.updateFurnPlants(furnID, slots, plants)) call(complete);
    else Log.error(`PlantMgr.${method}():updateFurnPlants failed`);
  }
  /** Replaces all plants of a planter. False when the furniture isn't in the role's room. */
  updateFurnPlants(
    furnID: string,
    slots: Maybe<readonly number[]>,
    plants: Maybe<readonly Messages['Plant'][]>,
  ): boolean {
    const furn = getFurn('resetFurnPlants', furnID);
    if (!furn) return false;
    furn.updatePlants(slots, plants);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_PLANT_UPDATE, furnID);
    return true;
  }

  /** Finds plants that have ripened, for the server doesn't tell. All of them are marked before the first event. */
  ripen(room: InfoCampNodeDetail): void {
    const ripe = room
      .getFurnList()
      .flatMap(furn =>
        furn.plants.keys
          .map(slot => ({ furn, slot, plant: furn.plants.get(slot)! }))
          .filter(({ plant }) => plant.getStatus() === Const.PLANT_STATUS_GROWING && plant.getRemainTime() <= 0),
      );
    for (const { furn, slot, plant } of ripe) {
      plant.setStatus(Const.PLANT_STATUS_COMPLETE);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_PLANT_STATUS_UPDATE, [furn.getID(), slot]);
    }
  }

  del(furnID: string, slot: number): void {
    const onReply = () => this.emptySlot('plantDel', furnID, slot);
    this.ask(G2NetMgr.NET_RPC_PLANT_DEL, { furnID, slot }, onReply, { overlay: false });
  }
  harvest(furnID: string, slot: number): void {
    const onReply = () => this.emptySlot('plantHarvest', furnID, slot);
    this.ask(G2NetMgr.NET_RPC_PLANT_HARVEST, { furnID, slot }, onReply, { overlay: false });
  }
  private emptySlot(method: string, furnID: string, slot: number): void {
    const furn = getFurn(method, furnID);
    if (!furn) return;
    if (!furn.removePlant(slot)) return Log.error(`PlantMgr.${method}():remove failed`);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_PLANT_DELETED, [furnID, slot]);
  }
}

function getFurn(method: string, furnID: string): InfoCampFurn | null {
  const room = G2CampMgr.inst().curCampNodeInfo();
  const furn = room?.getFurn(furnID) ?? null;
  if (!furn) Log.error(`PlantMgr.${method}():${room ? `can't find furnInfo with id:${furnID}` : 'null campNodeInfo.'}`);
  return furn;
}
