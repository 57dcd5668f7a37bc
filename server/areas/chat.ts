import type { Area } from '../area';

export const chat: Area = {
  requests: {
    NET_RPC_MSG_LOAD_CACHE: () => ({ msgs: [] }),
  },
};
