/** A value that callers, tables and servers may leave out. */
export type Maybe<T> = T | null | undefined;
