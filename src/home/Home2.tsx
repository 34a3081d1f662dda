import { texts } from '../runtime/texts.ts';

const t = texts({
  'pl-PL': { welcome: 'Dzień dobry' },
  'en-001': { welcome: 'Welcome' },
});

export function Home2() {
  return (
    <main>
      <h1>{t.welcome}</h1>
    </main>
  );
}
