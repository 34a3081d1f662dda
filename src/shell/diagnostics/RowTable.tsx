/*
 * Turns any list of records into a table that scrolls by itself, headed by the caption and the
 * number of rows. The first row decides the columns, and `written` makes the text of each cell.
 */
import './diagnostics.css';

interface Inputs {
  caption: string;
  rows: readonly object[] | undefined;
}

/**
 * The order of the tests matters: a `Uint8Array` is an object too, and `JSON.stringify` would
 * spell out each of its bytes. Three bytes become "3 bytes". Null counts as an object here and
 * comes out as "null".
 */
const written = (value: unknown) =>
  value instanceof Uint8Array
    ? `${value.length} bytes`
    : typeof value === 'object'
      ? JSON.stringify(value)
      : String(value);

/** Rows as they are stored, one column a field. */
export function RowTable({ caption, rows = [] }: Inputs) {
  // A field that only later rows have gets no column. Without rows there are no columns either.
  const names = Object.keys(rows[0] ?? {});
  return (
    <section class="row-table">
      <h2>
        {caption} ({rows.length})
      </h2>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: so the keyboard can scroll it too. */}
      <div tabIndex={0}>
        <table>
          <thead>
            <tr>
              {names.map((name) => (
                <th key={name}>{name}</th>
              ))}
            </tr>
          </thead>
          <tbody>
            {rows.map((row, at) => (
              <tr key={at}>
                {names.map((name) => (
                  <td key={name}>{written(row[name as keyof typeof row])}</td>
                ))}
              </tr>
            ))}
          </tbody>
        </table>
      </div>
    </section>
  );
}
