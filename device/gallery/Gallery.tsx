/*
 * A list of names on the left chooses an exhibit, and an iframe for each locale loads this page
 * again with show and locale in the query.
 */
import { useSignal } from '@preact/signals';
import { locales } from '../../src/runtime/values/texts.ts';
import { exhibits } from './exhibits.ts';
import './gallery.css';

/** The app's blocks in all their states, in both languages side by side. */
export function Gallery() {
  const names = Object.keys(exhibits);
  // The hash keeps the choice over a reload: #Blocks gives Blocks, and without a hash the first
  // exhibit is taken.
  const chosen = useSignal(decodeURIComponent(location.hash.slice(1)) || (names[0] ?? ''));
  const choose = (name: string) => {
    chosen.value = name;
    // Replaces the history entry, so that the back button doesn't step through every exhibit
    // looked at.
    location.replace(`#${name}`);
  };
  return (
    <main class="gallery">
      <nav class="gallery-names">
        <h1>Gallery</h1>
        {names.map((name) => (
          <button
            type="button"
            key={name}
            aria-current={name === chosen.value ? 'page' : undefined}
            onClick={() => choose(name)}
          >
            {name}
          </button>
        ))}
      </nav>
      {locales.map((locale) => (
        <iframe
          class="gallery-phone"
          key={locale}
          title={`${chosen.value}, ${locale}`}
          src={`?${new URLSearchParams({ show: chosen.value, locale })}`}
        />
      ))}
    </main>
  );
}
