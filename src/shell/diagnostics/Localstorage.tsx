/*
 * Shows the stored rows of one local table at a time, with the stored customer events listed
 * below. The chips write a key of `dumps` into `Type`, and the entry under that key supplies the
 * rows. Apart from that, the callbacks of `OfflineDataSyncEvents` switch `IsSync`, which adds a
 * text to the line of device facts while a synchronisation runs.
 */
import { useSignal } from '@preact/signals';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { LocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { LocalCustomerEvent } from '../../phoneData/events/LocalCustomerEvent.ts';
import { LocalLeaflet } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { LocalJ4y } from '../../phoneData/offers/LocalJ4y.ts';
import { LocalQorm } from '../../phoneData/offers/LocalQorm.ts';
import { deviceFacts } from '../../platform/device.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { back } from '../../runtime/navigation/navigation.ts';
import { toMoment } from '../../runtime/values/dateTime.ts';
import { currentLocale, texts } from '../../runtime/values/texts.ts';
import { OfflineDataSyncEvents } from '../../sync/OfflineDataSyncEvents.tsx';
import { RowTable } from './RowTable.tsx';

/**
 * Applies to the events as well as to the four tables. A count of 50 in a table's caption may
 * therefore mean that more rows are stored.
 */
const limit = 50;

/**
 * The keys are the values of `Type`, the captions of the table and, in this order, the chips: a
 * new entry gets its chip without any other change. `satisfies` checks the entries but keeps the
 * exact keys, so `Dump` is a union of names and not just `string`.
 */
const dumps = {
  j4y: { label: 'J4y', read: () => LocalJ4y.rows({ limit }) },
  qorm: { label: 'Qorm', read: () => LocalQorm.rows({ limit }) },
  leaflet: { label: 'Leaflet', read: () => LocalLeaflet.rows({ limit }) },
  customer: { label: 'Customer', read: () => LocalCustomer.rows({ limit }) },
} satisfies Record<string, { label: string; read: () => Promise<object[]> }>;
type Dump = keyof typeof dumps;

const t = texts({ 'pl-PL': { syncing: 'Synchronizacja…' }, 'en-001': { syncing: 'Synchronising…' } });

/**
 * Without `as const` the values would widen to `string`, which the options of `toLocaleDateString`
 * do not accept.
 */
const dayForm = { day: 'numeric', month: 'short', year: 'numeric' } as const;

/** "1 Jan 2027 08:25". */
const written = (dateTime: string) =>
  `${toMoment(dateTime).toLocaleDateString(currentLocale.value, dayForm)} ${dateTime.slice(11, 16)}`;

/**
 * `hostname` leaves out the port, unlike `host`.
 */
const pageAddress = `${location.protocol}//${location.hostname}`;

/** The phone's own data as it is stored: a page for the app's makers. */
export function Localstorage() {
  const Type = useSignal<Dump>('j4y');
  const IsSync = useSignal(false);
  // The entry is looked up when the loader runs, so it reads the table that `Type` names at that
  // moment.
  const rows = useData<object[]>(() => dumps[Type.value].read());
  const events = useData(() => LocalCustomerEvent.rows({ limit }));
  const device = useData(deviceFacts);
  // Serves success and failure alike: if only completion called it, a failed synchronisation would
  // leave the text standing.
  const endSync = () => {
    IsSync.value = false;
  };
  return (
    <Layout_Zivrana
      title="Localstorage"
      headerLeft={
        <button type="button" class="btn-icon" onClick={back}>
          back
        </button>
      }
    >
      <OfflineDataSyncEvents
        OnSyncStart={() => {
          IsSync.value = true;
        }}
        OnSyncComplete={endSync}
        OnSyncError={endSync}
      />
      <div class="stack">
        <p class="hint">
          {[device.value?.appVersion, device.value?.operatingSystem, pageAddress].join(' ')}{' '}
          {IsSync.value && t.syncing}
        </p>
        <div class="chips">
          {(Object.keys(dumps) as Dump[]).map((name) => (
            <button
              key={name}
              type="button"
              class="chip"
              aria-pressed={Type.value === name}
              onClick={() => {
                Type.value = name;
              }}
            >
              {dumps[name].label}
            </button>
          ))}
        </div>
        <RowTable caption={Type.value} rows={rows.value} />
        <ul>
          {events.value?.map(({ Id, Message, EventDateTime }) => (
            <li key={Id} class="row">
              <span class="grow">{Message}</span>
              <time>{written(EventDateTime)}</time>
            </li>
          ))}
        </ul>
      </div>
    </Layout_Zivrana>
  );
}
