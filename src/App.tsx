import { isOpenElsewhere } from './platform/sqlDatabase/openSqlDatabase.ts';
import { ScreenOutlet } from './runtime/ScreenOutlet.tsx';
import { texts } from './runtime/texts.ts';

const t = texts({
  'pl-PL': { openElsewhere: 'Aplikacja jest otwarta w innym oknie. Zamknij je, aby kontynuować tutaj.' },
  'en-001': { openElsewhere: 'The app is open in another window. Close that one to go on here.' },
});

export function App() {
  return isOpenElsewhere.value ? <p class="open-elsewhere">{t.openElsewhere}</p> : <ScreenOutlet />;
}
