/*
 * Shows three records one under the other: the facts of the device, the customer row stored on the
 * phone and the customer that the back end returns. Each is loaded by a `useData` of its own and
 * passes through `asRows` into a `RowTable`, so the stored and the returned customer can be
 * compared field by field.
 */
import { useEffect } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { deviceFacts } from '../../platform/device.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { back } from '../../runtime/navigation/navigation.ts';
import { DataActionGetCustomer } from './DataActionGetCustomer.ts';
import { RowTable } from './RowTable.tsx';

/**
 * Wraps one record as the list that `RowTable` takes. Undefined stays undefined, which the table
 * shows with a count of 0.
 */
const asRows = (row: object | undefined) => row && [row];

/** The phone's facts, and the customer as the database and the back end hold them: a page for the app's makers. */
export function Info() {
  const device = useData(deviceFacts);
  const customer = useData(GetLocalCustomer);
  const answer = useData(() => DataActionGetCustomer());
  useEffect(() => logPageView('Info'), []);
  return (
    <Layout_Zivrana title="Info" EventHeaderLeft={back}>
      <div class="stack">
        <RowTable caption="Device" rows={asRows(device.value)} />
        <RowTable caption="LocalCustomer" rows={asRows(customer.value)} />
        <RowTable caption="GetCustomer" rows={asRows(answer.value?.GetCustomer)} />
        <p class="hint">{navigator.userAgent}</p>
      </div>
    </Layout_Zivrana>
  );
}
