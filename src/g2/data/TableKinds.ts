/** The ways in which a table is kept. */
export abstract class TableKinds {
  /** The column that holds a row's id. */
  static readonly ID_NAME = 'ID';

  /** Rows by their "ID". */
  static readonly CONFIG_TYPE_DIC = 1;
  /** Rows as a list. */
  static readonly CONFIG_TYPE_ARRAY = 2;
  /** The first row alone. */
  static readonly CONFIG_TYPE_OBJ = 3;
}
