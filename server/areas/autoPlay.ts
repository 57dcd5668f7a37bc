// How a role plays by itself. The client does the playing: it asks for everything in the usual way.
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import type { Role } from '../role';
import { need, stateOf } from '../world';

const AT_FIRST: Messages['Neigua'] = {
  autoExplore: true,
  nightStopExplore: false,
  autoRecoverEng: true,
  engThreshold: 20,
  autoRecoverHug: true,
  hugThreshold: 50,
  stopWhileBagFull: true,
  autoDropWhiteEquips: false,
  autoDropGreenEquips: false,
  autoApplyTeamReq: false,
  movebackInBattle: false,
  battleWaitTime: 5,
  autoRequestAss: false,
  autoHeal: false,
  autoHealThreshold: 100,
};
const settingsOf = stateOf((_role: Role) => ({ saved: AT_FIRST }));

export const autoPlay: Area = {
  requests: {
    NET_RPC_NEIGUA_SAVE({ role }, { info }) {
      need(info);
      settingsOf(role).saved = info;
    },
  },
  roleInfo: role => ({ neigua: settingsOf(role).saved }),
};
