// The service that collects errors of players' devices. The client never reads its answers.
import type { Service } from '../http';

export const clientInfo: Service = {
  send({ msg }: { msg: string }, world) {
    world.tell(`client: ${msg}`);
    return {};
  },

  exception({ reportID, reportData }: { reportID: string; reportData: string }, world) {
    world.tell(`client error ${reportID}\n${reportData}`);
    return {};
  },

  bigdata() {
    return {};
  },
};
