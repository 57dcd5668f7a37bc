import { Handler, host, loop } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GProtobuf } from './GProtobuf';

const FILE = 'test.proto';
const SCHEMA = `syntax = "proto3"; package game;
enum NetCMD { UNKNOWN = 0; PING_REQ = 7; }
message Part { string name = 1; }
message Whole {
  optional int32 error = 1;
  int32 count = 2; string text = 3; bool flag = 4; uint32 time = 5; double exact = 6;
  repeated int32 list = 7; repeated Part parts = 8; Part part = 9; optional int32 maybe = 10;
}`;

beforeEach(() => GProtobuf.addSchema(FILE, SCHEMA));
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  host.onError = null;
});

it('gives back plain records with every default filled and nothing for what is absent', () => {
  const empty = { count: 0, text: '', flag: false, time: 0, exact: 0, list: [], parts: [], part: null };
  expect(GProtobuf.decode(FILE, 'game.Whole', new Uint8Array(0))).toEqual(empty);
  const sent = { error: 0, time: 4_000_000_000, exact: -0.1, list: [-1, 2], parts: [{}], part: { name: '"苍垣"' } };
  const got = GProtobuf.decode(FILE, 'game.Whole', GProtobuf.encode(FILE, 'game.Whole', sent))!;
  expect(got).toEqual({ ...empty, ...sent, parts: [{ name: '' }] });
  got.list.push(3);
  expect(GProtobuf.decode(FILE, 'game.Whole', new Uint8Array(0))!.list).toEqual([]);
});

it('refuses what is missing with a log and what is wrong with an error', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const any = null as any;
  expect([GProtobuf.encode(any, any, any), GProtobuf.encode(FILE, 'game.Part', null)]).toEqual([null, null]);
  expect([GProtobuf.decode(FILE, any, any), GProtobuf.decode(FILE, 'game.Part', null)]).toEqual([null, null]);
  GProtobuf.encode(FILE, 'game.Part', { nmae: '' });
  expect(log.mock.calls.map(([text]) => text.replace('[error]:', ''))).toEqual([
    'null _protoFile',
    'null _object',
    'null _clsPath',
    'null _buffer',
    'GProtobuf.encode():game.Part has no field:nmae',
  ]);
  expect(() => GProtobuf.encode('other.proto', 'game.Part', {})).toThrow(
    "can't find proto with _protoFile:other.proto",
  );
  expect(() => GProtobuf.decode(FILE, 'game.Prat', new Uint8Array(0))).toThrow(
    "can't find cls with _clsPath:game.Prat",
  );
  expect(() => GProtobuf.decode(FILE, 'game.Part', 'text' as any)).toThrow('invalid _buffer');
  expect(() => GProtobuf.enum(any, 'game.NetCMD', 'PING_REQ')).toThrow('null _protoFile');
  expect(GProtobuf.enum(FILE, 'game.NetCMD', 'PING_REQ')).toBe(7);
});

it('reports a body that breaks off, then throws', () => {
  const report = vi.spyOn(ClientInfo, 'send').mockImplementation(() => {});
  const body = GProtobuf.encode(FILE, 'game.Whole', { text: 'a long text' })!;
  expect(() => GProtobuf.decode(FILE, 'game.Whole', body.subarray(0, -3))).toThrow();
  expect(report.mock.calls[0][0]).toMatch(
    /^----- protobuf error ------\nerr:.+\ncls\.decode:.+\n_protoFile:test\.proto\n_clsPath:game\.Whole\n$/,
  );
});

it('tells once that all files are in, at every load; a missing one is an error that nobody catches', async () => {
  const errors: string[] = [];
  host.onError = message => errors.push(message);
  vi.stubGlobal('fetch', async (url: string) => new Response(SCHEMA, { status: url.includes('missing') ? 404 : 200 }));
  const complete = vi.fn();
  GProtobuf.setLoadCompleteHandler(Handler.create(null, complete));
  const load = async (...files: string[]) => {
    GProtobuf.load(...files);
    for (let i = 0; i < 20; i++) await new Promise(resolve => setTimeout(resolve));
    loop.frame(loop.now + 16);
    return complete.mock.calls.length;
  };
  expect([await load(), await load('a.proto', 'b.proto'), await load('a.proto')]).toEqual([0, 1, 2]);
  expect(await load('a.proto', 'missing.proto')).toBe(2);
  expect(errors).toEqual([expect.stringContaining("can't load proto file:missing.proto")]);
});
