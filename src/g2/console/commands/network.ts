/*
 * Console commands for trying out sockets and the protobuf definitions. `net.connect` goes through
 * the game's own `GNet`, whereas `net.test_socket` opens a separate engine socket and prints its
 * events.
 */
import { Byte, Socket } from 'engine';
import { Log } from 'g/common/Log';
import { GNet } from 'g/net/GNet';
import { GProtobuf } from 'g/net/GProtobuf';
import type { Pack } from 'g/net/Pack';
import { type Commands, command, text } from 'g2/console/command';
import { PROTO_FILE } from 'g2/define/commands';
import { Protocol } from 'g2/Protocol';

const TEST_SERVER = 'ws://127.0.0.1:9999/';

function onNetRecv(_socketID: string, pack: Pack): void {
  const start = `onNetRecv:bodySize:${pack.getBodySize()} cmd:${pack.getCmd()}`;
  // Three 32-bit values need 12 bytes, so a shorter body is logged by size and command only.
  if (pack.getBodySize() < 12) return Log.debug(start);
  const body = new Byte(pack.getBody());
  // Each read moves the position on by 4, so d1, d2 and d3 are bytes 0 to 3, 4 to 7 and 8 to 11.
  Log.debug(`${start} d1:${body.readUint32()} d2:${body.readUint32()} d3:${body.readUint32()}`);
}

export const network: Commands = {
  'net.connect': command('连接WebSocket服务器', { socketID: text, url: text }, ({ socketID, url }) => {
    // The protocol and the handler are set only if absent, so a running game keeps its own.
    if (!GNet.getProtocol()) GNet.setProtocol(new Protocol());
    if (!GNet.getRecvHandler()) GNet.setRecvHandler(onNetRecv);
    GNet.connect(socketID, url);
    return `连接url:${url}`;
  }),
  'net.test_socket': command('连接本机的测试服务器', {}, (_values, _done, output) => {
    const socket = new Socket();
    for (const name of ['open', 'message', 'close', 'error'] as const) socket.on(name, null, () => output.print(name));
    socket.connect(TEST_SERVER);
  }),
  'net.test_protobuf': command('重新加载协议', {}, () => {
    // Set before `load`, so that the completion cannot be missed.
    GProtobuf.setLoadCompleteHandler(() => {
      Log.info('protobuf load complete');
      GProtobuf.enum(PROTO_FILE, 'game.NetCMD', 'ENTER_GAME_REQ');
    });
    GProtobuf.load(PROTO_FILE);
  }),
};
