import { texts } from '../../runtime/values/texts.ts';
import { Busy } from '../Busy.tsx';

const t = texts({
  'pl-PL': { loggingIn: 'Logujemy Cię…' },
  'en-001': { loggingIn: 'Signing you in…' },
});

export const LoggingIn = () => <Busy>{t.loggingIn}</Busy>;
