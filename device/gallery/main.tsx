// Imported first, before any module reads what the app has stored.
import './ownStorage.ts';
import '../../src/theme/theme.css';

import { render } from 'preact';
import { FeedbackMessages } from '../../src/components/messages/FeedbackMessages.tsx';
import { watchOutsideLinks } from '../../src/platform/app/openExternal.ts';
import { watchNetwork } from '../../src/platform/network.ts';
import { setLocale } from '../../src/runtime/values/texts.ts';
import { keepLetters } from '../../src/theme/keepLetters.ts';
import { openExampleDatabase } from './exampleData.ts';
import { exhibits } from './exhibits.ts';
import { Gallery } from './Gallery.tsx';

const address = new URLSearchParams(location.search);
const loadExhibit = exhibits[address.get('show') ?? ''];
const place = document.getElementById('app') ?? document.body;

if (loadExhibit) {
  const locale = address.get('locale') ?? 'pl-PL';
  setLocale(locale);
  document.documentElement.lang = locale;
  const [Exhibit] = await Promise.all([loadExhibit(), openExampleDatabase(locale)]);
  keepLetters();
  watchNetwork();
  watchOutsideLinks();
  render(
    <>
      <Exhibit />
      <FeedbackMessages />
    </>,
    place,
  );
} else render(<Gallery />, place);
