// Genes: activated and raised for a price, and mutated as often as the player likes.
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { payFromStock } from '../camp/payment';
import type { Role } from '../role';
import { rows } from '../tables';
import { need, needRow, stateOf } from '../world';
import { roleLv } from './knowledge';

type Property = Messages['GeneProperty'];
type Slot = Messages['GeneSlot'];

const VALUES = 3;
/**
 * A level has nine numbers for each property: four spans from low to high, and how often it comes up. The better a
 * span, the rarer.
 */
const NUMBERS = 9;
const SPAN_SHARES = [0.45, 0.3, 0.18, 0.07];

const genesOf = stateOf((_role: Role) => new Map<number, Slot>());

/** Pairs of bonuses by saved values. */
export const givenByGenes = (role: Role): number[] =>
  [...genesOf(role).values()].flatMap(({ properties }) =>
    properties.flatMap(({ configID, value }) => [configID, value]),
  );

function slotWith(role: Role, slotCfgID: number): Slot {
  const slot = genesOf(role).get(slotCfgID);
  need(slot);
  return slot;
}
const levelsOf = (slotCfgID: number) => {
  const { SlotTypeCfgID } = needRow('GeneSlot', slotCfgID);
  return rows('GeneSlotTypeLv').filter(row => row.SlotTypeCfgID === SlotTypeCfgID);
};

function drawValue(spans: number[]): number {
  let chance = Math.random();
  const span = SPAN_SHARES.findIndex(share => (chance -= share) < 0);
  const [from, to] = spans.slice(span * 2);
  return from + Math.floor(Math.random() * (to - from + 1));
}
/** Draws values of different kinds; kept ones stay at their places. */
function draw(slotCfgID: number, lv: number, kept = new Map<number, Property>()): Property[] {
  const { GenPropertyIds, GenPropertySections } = levelsOf(slotCfgID)[lv - 1];
  const taken = [...kept.values()].map(({ configID }) => configID);
  const free = GenPropertyIds.filter(id => !taken.includes(id)).sort(() => Math.random() - 0.5);
  return Array.from({ length: VALUES }, (_, place) => {
    const property = kept.get(place);
    if (property) return property;
    const configID = free.pop()!;
    const start = GenPropertyIds.indexOf(configID) * NUMBERS;
    return { configID, value: drawValue(GenPropertySections.slice(start, start + NUMBERS - 1)) };
  });
}

export const genes: Area = {
  requests: {
    NET_RPC_GENE_ACTIVE_SLOT({ role }, { slotCfgID }) {
      const { UnlockRoleLV, ActiveCost } = needRow('GeneSlot', slotCfgID);
      const known = genesOf(role).get(slotCfgID);
      if (known) return { slotInfo: known }; // the second of two quick taps
      need(roleLv(role) >= UnlockRoleLV);
      payFromStock(role, ActiveCost);
      const slotInfo = {
        configID: slotCfgID,
        active: true,
        lv: 1,
        properties: draw(slotCfgID, 1),
        unsaveProperties: [],
      };
      genesOf(role).set(slotCfgID, slotInfo);
      return { slotInfo };
    },
    NET_RPC_GENE_UPGRADE_SLOT({ role }, { slotCfgID }) {
      const slot = slotWith(role, slotCfgID);
      const next = levelsOf(slotCfgID)[slot.lv];
      need(next);
      payFromStock(role, next.UpgradeCost);
      slot.lv++;
    },
    NET_RPC_GENE_MUTATE_SLOT({ role }, { slotCfgID, lockedProperties }) {
      const slot = slotWith(role, slotCfgID);
      const places = new Set(lockedProperties);
      need(places.size < VALUES && [...places].every(place => slot.properties[place]));
      const { GeneSlotMutateCosts, GeneLockCost } = rows('Game')[0];
      payFromStock(role, [GeneSlotMutateCosts[slot.lv - 1], ...[...places].map(() => GeneLockCost)].join(';'));
      const kept = new Map([...places].map(place => [place, slot.properties[place]]));
      slot.unsaveProperties = draw(slotCfgID, slot.lv, kept);
      return { unsaveProperties: slot.unsaveProperties };
    },
    NET_RPC_GENE_MUTATE_SLOT_SAVE({ role }, { slotCfgID }) {
      const slot = slotWith(role, slotCfgID);
      need(slot.unsaveProperties.length);
      slot.properties = slot.unsaveProperties;
      slot.unsaveProperties = [];
    },
  },
  roleInfo: role => ({ gene: { slots: [...genesOf(role).values()] } }),
};
