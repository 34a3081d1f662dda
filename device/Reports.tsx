import { reports } from './services.ts';

/** Lists what the app would have sent to services that are not on this machine. */
export function Reports() {
  return (
    <section>
      <h2>Would have been sent</h2>
      {reports.value.length === 0 && <p>Nothing yet.</p>}
      <ol class="messages">
        {reports.value.map(({ service, what, details, time }, at) => (
          <li key={reports.value.length - at}>
            <small>
              {new Date(time).toLocaleTimeString()} {service}
            </small>
            <b>{what}</b>{' '}
            {Object.entries(details)
              .map(([name, value]) => `${name}: ${value}`)
              .join(', ')}
          </li>
        ))}
      </ol>
    </section>
  );
}
