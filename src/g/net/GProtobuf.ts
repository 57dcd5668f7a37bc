import { type Callback, call, loader } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Log } from 'g/common/Log';
import { loadNeeded } from 'g/common/loadNeeded';
import protobuf from 'protobufjs';
import { codec } from './codec';
import { MessageFormat } from './MessageFormat';

/** Encodes and decodes messages by their names in schema files that are loaded at run time. */
export class GProtobuf {
  private static readonly protobufRoots = new Map<string, protobuf.Root>();
  private static s_loadCompleteHandler: Callback = null;

  static setLoadCompleteHandler(handler: Callback): void {
    GProtobuf.s_loadCompleteHandler = handler;
  }

  /** Runs the completion handler when all files are in. A file that fails is an error that nobody catches. */
  static load(...paths: string[]): void {
    let count = 0;
    const loaded = (path: string) => {
      const text = loader.get<string>(path);
      if (text == null) throw new Error(`can't load proto file:${path}`);
      GProtobuf.addSchema(path, text);
      Log.info(`完成对protobuf:${path}的加载`);
      if (++count === paths.length) call(GProtobuf.s_loadCompleteHandler);
    };
    for (const path of paths) loadNeeded([{ url: path, type: 'text' }], () => loaded(path));
  }

  /** Makes the messages of a schema's text available under this path. */
  static addSchema(path: string, text: string): void {
    const { root } = protobuf.parse(text, { keepCase: true });
    root.resolveAll();
    GProtobuf.protobufRoots.set(path, root);
  }

  static enum(file: string, enumPath: string, key: string): number {
    if (file == null) Log.fatal('null _protoFile');
    if (enumPath == null) Log.fatal('null _enumPath');
    return GProtobuf.rootOf(file).lookupEnum(enumPath).values[key];
  }

  static encode(file: string, name: string, record: object | null): Uint8Array | null {
    if (GProtobuf.isMissing({ _protoFile: file, _clsPath: name, _object: record })) return null;
    const type = GProtobuf.typeOf(file, name);
    for (const key in record) {
      if (!type.fields[key]) Log.error(`GProtobuf.encode():${name} has no field:${key}`);
    }
    return MessageFormat.of(type).encode(record!);
  }

  static decode(file: string, name: string, bytes: Uint8Array | ArrayBuffer | null): Record<string, any> | null {
    if (GProtobuf.isMissing({ _protoFile: file, _clsPath: name, _buffer: bytes })) return null;
    const type = GProtobuf.typeOf(file, name);
    const input = bytes instanceof ArrayBuffer ? new Uint8Array(bytes) : bytes;
    if (!(input instanceof Uint8Array)) Log.fatal('invalid _buffer');
    try {
      return MessageFormat.of(type).decode(input);
    } catch (error) {
      const lines = [
        '----- protobuf error ------',
        `err:${error}`,
        `cls.decode:${type}`,
        `_protoFile:${file}`,
        `_clsPath:${name}`,
      ];
      ClientInfo.send(lines.map(line => `${line}\n`).join(''));
      throw error;
    }
  }

  private static isMissing(args: Record<string, unknown>): boolean {
    const missing = Object.keys(args).find(name => args[name] == null);
    if (missing) Log.error(`null ${missing}`);
    return missing !== undefined;
  }
  private static rootOf(file: string): protobuf.Root {
    return GProtobuf.protobufRoots.get(file) ?? Log.fatal(`can't find proto with _protoFile:${file}`);
  }
  private static typeOf(file: string, name: string): protobuf.Type {
    const type = GProtobuf.rootOf(file).lookup(name);
    return type instanceof protobuf.Type ? type : Log.fatal(`can't find cls with _clsPath:${name}`);
  }
}

Object.assign(codec, { encode: GProtobuf.encode, decode: GProtobuf.decode });
