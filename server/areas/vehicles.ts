// Vehicles: with fuel in the tank, journeys cost their drivers less energy.
import { getItemCfgIDBase, PROPERTY_MOV_ENG_DE } from 'g2/define/constants';
import type { Area } from '../area';
import { fromPairs } from '../pairs';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup } from '../tables';
import { payToUnlock } from '../unlocking';
import { need, needRow, stateOf } from '../world';
import { itemOf } from './bag';

/** The share of a journey's energy that a vehicle saves for each grade of quality, in hundredths of a percent. */
const SAVED_A_QUALITY = 2000;

const vehiclesOf = stateOf((_role: Role) => ({
  /** Vehicle -> fuel. */
  fuel: new Map<number, number>(),
  /** 0 for none. */
  selected: 0,
}));

/** The one in use; 0 for none. */
export const vehicleOf = (role: Role) => vehiclesOf(role).selected;
export function drive(role: Role, configID: number): void {
  vehiclesOf(role).fuel.set(configID, 0);
  vehiclesOf(role).selected = configID;
}

function unlock(role: Role, configID: number): void {
  const { fuel } = vehiclesOf(role);
  if (fuel.has(configID)) return;
  fuel.set(configID, 0);
  role.push('NET_PUSH_ZAIJU_UNLOCK', { zaijuInfo: { configID, value: 0 } });
}
function setFuel(role: Role, configID: number, newValue: number): void {
  const { fuel } = vehiclesOf(role);
  const oldValue = fuel.get(configID) ?? 0;
  fuel.set(configID, newValue);
  role.push('NET_PUSH_ZAIJU_VALUE_UPDATE', { configID, oldValue, newValue });
}

/** Pairs of the bonuses of the vehicle in use. It needs fuel, unless its kind takes none. */
export function givenByVehicle(role: Role): number[] {
  const { fuel, selected } = vehiclesOf(role);
  if (!selected) return [];
  const { Quality, ValueItems } = lookup('Zaiju', selected)!;
  return !ValueItems.length || fuel.get(selected) ? [PROPERTY_MOV_ENG_DE, SAVED_A_QUALITY * Quality] : [];
}
/** Burns a unit of fuel for each point of energy that the way costs on foot. */
export function burnFuel(role: Role, distance: number): void {
  const { fuel, selected } = vehiclesOf(role);
  const left = fuel.get(selected);
  if (left) setFuel(role, selected, Math.max(0, left - distance));
}

export const vehicles: Area = {
  requests: {
    NET_RPC_ZAIJU_UNLOCK({ role }, { configID }) {
      if (payToUnlock(role, vehiclesOf(role).fuel, needRow('Zaiju', configID))) unlock(role, configID);
    },
    NET_RPC_ZAIJU_SELECT({ role }, { configID }) {
      const vehicles = vehiclesOf(role);
      need(!configID || vehicles.fuel.has(configID));
      vehicles.selected = configID;
    },
    /** Fuel that doesn't fit into the tank is lost. */
    NET_RPC_ZAIJU_FILL_VALUE({ role }, { configID, itemID, itemCount }) {
      const { MaxValue, ValueItems } = needRow('Zaiju', configID);
      const value = vehiclesOf(role).fuel.get(configID);
      const kind = getItemCfgIDBase(itemOf(role, itemID).configId);
      const units = new Map(fromPairs(ValueItems)).get(kind);
      need(value !== undefined && value < MaxValue && units && itemCount >= 1);
      carryOut(role, `BAG_UPDATE:${itemID},${-itemCount}`);
      setFuel(role, configID, Math.min(MaxValue, value + units * itemCount));
    },
  },

  commands: {
    /** "ZAIJU_UNLOCK:1" */
    ZAIJU_UNLOCK(role, calls) {
      const ids = calls.map(([id]) => needRow('Zaiju', Number(id)).ID);
      return () => {
        for (const id of ids) unlock(role, id);
      };
    },
  },

  roleInfo(role) {
    const { fuel, selected } = vehiclesOf(role);
    return { zaijus: { unlocks: [...fuel].map(([configID, value]) => ({ configID, value })), selected } };
  },
};
