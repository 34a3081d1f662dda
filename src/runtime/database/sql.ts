import type { Field } from '../values/fields.ts';

/** What the database holds in one cell. */
export type SqlValue = string | number | null | Uint8Array;

/** A column of a declared table. Only declarations make columns, so no outside text becomes a name. */
export class Column<T = unknown> {
  readonly quoted: string;
  readonly name: string;
  readonly field: Field<T>;

  constructor(tableName: string, name: string, field: Field<T>) {
    this.name = name;
    this.field = field;
    this.quoted = `"${tableName}"."${name}"`;
  }

  /** The value as its cell holds it. */
  write(value: T): SqlValue {
    // For a missing value, SQLite would take that of the row before, or match no row at all.
    if (value === undefined) throw new Error(`${this.quoted} was given no value`);
    const { reference, places } = this.field;
    if (reference && (value === 0 || value === '')) return null;
    if (places !== undefined) return Number((value as number).toFixed(places));
    if (typeof value === 'boolean') return value ? 1 : 0;
    return value as SqlValue;
  }

  read(cell: SqlValue): T {
    if (cell === null) return this.field.initial();
    return (this.field.type === 'boolean' ? cell === 1 : cell) as T;
  }

  /** A condition: this column holds that value; for an empty reference, that it refers to nothing. */
  is(value: T): Sql {
    const cell = this.write(value);
    return cell === null ? sql`${this} IS NULL` : sql`${this} = ${cell}`;
  }
}

/** A piece of a statement with the values that belong to its question marks. */
export class Sql {
  readonly text: string;
  readonly values: readonly SqlValue[];

  constructor(text: string, values: readonly SqlValue[]) {
    this.text = text;
    this.values = values;
  }
}

type Part = Sql | Column<never> | Column | SqlValue | boolean;

/** Columns are named, pieces are put in, everything else is bound as a value. */
export function sql(texts: TemplateStringsArray, ...parts: Part[]): Sql {
  let text = texts[0] ?? '';
  const values: SqlValue[] = [];
  parts.forEach((part, at) => {
    if (part instanceof Column) text += part.quoted;
    else if (part instanceof Sql) {
      text += part.text;
      values.push(...part.values);
    } else {
      text += '?';
      values.push(typeof part === 'boolean' ? Number(part) : part);
    }
    text += texts[at + 1];
  });
  return new Sql(text, values);
}

export const joinSql = (pieces: readonly Sql[], separator: ' AND ' | ' OR ' | ', '): Sql =>
  new Sql(
    pieces.map((piece) => piece.text).join(separator),
    pieces.flatMap((piece) => piece.values),
  );
