import protobuf from 'protobufjs';

type Message = Record<string, any>;
/** Reader and writer have a method for each type of plain values. */
type Reader = protobuf.Reader & Record<string, any>;
type Writer = protobuf.Writer & Record<string, any>;

interface Field {
  name: string;
  /** A plain type as the schema calls it, or 'message', which has a format. */
  type: string;
  format: MessageFormat | null;
  /** The tag before each value. */
  tag: number;
  /** The tag before a list of numbers that is sent in one piece. */
  packedTag: number;
  isPacked: boolean;
  isList: boolean;
  isMap: boolean;
  /** Whether 0, false and empty texts are left out, because readers assume them. */
  omitsZero: boolean;
}

/** The part of a tag that announces a length: that of a text, a message or a packed list. */
const HAS_LENGTH = 2;

/**
 * Reads and writes the messages of one type, field by field. The library would make a function from text for each type,
 * which a page with a strict policy may not run.
 */
export class MessageFormat {
  private static readonly known = new WeakMap<protobuf.Type, MessageFormat>();

  private readonly fields: Field[];
  private readonly byTag = new Map<number, Field>();
  private readonly lists: Field[];
  /** A whole message to copy: objects that grow field by field are slow to fill. */
  private readonly blank: Message;

  static of(type: protobuf.Type): MessageFormat {
    return MessageFormat.known.get(type) ?? new MessageFormat(type);
  }

  private constructor(type: protobuf.Type) {
    MessageFormat.known.set(type, this); // its messages may hold others of the same type
    const fields = type.fieldsArray.map(field => field.resolve());
    this.blank = Object.fromEntries(
      fields.filter(({ partOf }) => !partOf).map(field => [field.name, defaultOf(field)]),
    );
    this.fields = fields.map(fieldOf);
    this.lists = this.fields.filter(({ isList }) => isList);
    for (const field of this.lists) this.byTag.set(field.packedTag, field); // whatever form the schema names
    for (const field of this.fields) this.byTag.set(field.tag, field);
  }

  encode(message: Message): Uint8Array {
    const writer = protobuf.Writer.create();
    this.write(writer, message);
    return writer.finish();
  }

  decode(bytes: Uint8Array): Message {
    return this.read(protobuf.Reader.create(bytes), bytes.length);
  }

  private write(writer: Writer, message: Message): void {
    for (const field of this.fields) {
      const value = message[field.name];
      if (value == null || (!value && field.omitsZero)) continue;
      if (!field.isList) this.writeValue(writer, field, value);
      else if (field.isMap) this.writeList(writer, field, entriesOf(value));
      else this.writeList(writer, field, value);
    }
  }

  private writeList(writer: Writer, field: Field, list: unknown[]): void {
    if (!field.isPacked) {
      for (const value of list) this.writeValue(writer, field, value);
    } else if (list.length) {
      writer.uint32(field.packedTag);
      writer[`${field.type}s`](list);
    }
  }

  /**
   * Calling a method by name costs more, so the most frequent types have lines of their own, here and in `readValue`.
   */
  private writeValue(writer: Writer, { tag, type, format }: Field, value: any): void {
    writer.uint32(tag);
    switch (type) {
      case 'int32':
        writer.int32(value);
        break;
      case 'string':
        writer.string(wellFormed(String(value)));
        break;
      case 'message':
        format!.write(writer.fork(), value);
        writer.ldelim();
        break;
      default:
        writer[type](value);
    }
  }

  private read(reader: Reader, end: number, message = this.fresh()): Message {
    while (reader.pos < end) {
      const tag = reader.tag();
      const field = this.byTag.get(tag);
      if (!field) reader.skipType(tag & 7, 0, tag >>> 3);
      else if (field.isMap) setEntry(message[field.name], this.readValue(reader, field) as Entry);
      else if (!field.isList) message[field.name] = this.readValue(reader, field, message);
      else if (tag === field.tag) message[field.name].push(this.readValue(reader, field));
      else this.readPacked(reader, field, message[field.name]);
    }
    if (reader.pos !== end) throw new RangeError('a message ends within a field');
    return message;
  }

  private fresh(): Message {
    const message = { ...this.blank };
    for (const { name, isMap } of this.lists) message[name] = isMap ? {} : [];
    return message;
  }

  private readPacked(reader: Reader, field: Field, list: unknown[]): void {
    const length = reader.size();
    const end = reader.pos + length;
    while (reader.pos < end) list.push(this.readValue(reader, field));
    if (reader.pos !== end) throw new RangeError('a list ends within a number');
  }

  /** `owner` is the message that gets the value. It may have a part of it already. */
  private readValue(reader: Reader, { name, type, format }: Field, owner?: Message): unknown {
    switch (type) {
      case 'int32':
        return reader.int32();
      case 'string':
        return reader.string(); // a broken character in one line must not cost the whole message
      case 'message': {
        const length = reader.size();
        return format!.read(reader, reader.pos + length, owner?.[name] ?? undefined);
      }
      case 'bool':
      case 'bytes':
        return reader[type]();
      default:
        return Number(reader[type]()); // numbers of 64 bits may be objects
    }
  }
}

const HALF = /[\uD800-\uDFFF]/;
/** Half a character is no text for servers. The first look is fast, and enough for texts without emoji. */
const wellFormed = (text: string) => (HALF.test(text) ? text.replace(/\p{Surrogate}/gu, '\uFFFD') : text);

function fieldOf(field: protobuf.Field): Field {
  const { id, name, repeated, map: isMap } = field;
  const inner = field instanceof protobuf.MapField ? entryType(field) : field.resolvedType;
  const format = inner instanceof protobuf.Type ? MessageFormat.of(inner) : null;
  const type = format ? 'message' : inner ? 'int32' : field.type;
  const ending = (protobuf.types.basic as Record<string, number>)[type] ?? HAS_LENGTH;
  return {
    name,
    type,
    format,
    tag: id * 8 + ending,
    packedTag: id * 8 + HAS_LENGTH,
    isPacked: repeated && field.packed && ending !== HAS_LENGTH,
    isList: repeated || isMap,
    isMap,
    omitsZero: !field.hasPresence,
  };
}

function defaultOf({ bytes, long, typeDefault }: protobuf.Field): unknown {
  if (bytes) return new Uint8Array();
  return long ? Number(typeDefault) : typeDefault;
}

/** A map is sent as a list of such messages. */
function entryType(field: protobuf.MapField): protobuf.Type {
  const entry = new protobuf.Type(`${field.name}Entry`);
  entry.add(new protobuf.Field('key', 1, field.keyType)).add(new protobuf.Field('value', 2, field.type));
  field.parent!.add(entry);
  return entry;
}

interface Entry {
  key: string | number | boolean;
  value: unknown;
}
const entriesOf = (map: object): Entry[] => Object.entries(map).map(([key, value]) => ({ key, value }));
/** Any key will do, also "__proto__". */
const setEntry = (map: object, { key, value }: Entry) =>
  Object.defineProperty(map, `${key}`, { value, enumerable: true, configurable: true, writable: true });
