import { useEffect, useRef, useState } from 'preact/hooks';
import { texts } from '../../runtime/values/texts.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { forShopper } from '../../runtime/work/run.ts';
import { Icon } from '../icons/Icon.tsx';
import './pullToRefresh.css';
import { watchPull } from './watchPull.ts';

const t = texts({
  'pl-PL': { refresh: 'Odśwież', refreshing: 'Odświeżanie' },
  'en-001': { refresh: 'Refresh', refreshing: 'Refreshing' },
});

/** How far the content must be pulled for a refresh, in pixels. */
const enough = 72;

/** Lets a finger pull the content down, and refreshes when it was pulled far enough. */
export function PullToRefresh({ OnPull }: { OnPull(): unknown }) {
  const sign = useRef<HTMLDivElement>(null);
  const [refreshing] = useState(() => new OneAtATime());
  const isBusy = refreshing.isRunning;
  const latest = useRef(OnPull);
  latest.current = OnPull;

  const refresh = () => refreshing.run(async () => latest.current());

  useEffect(() => {
    const layout = sign.current?.closest<HTMLElement>('.layout');
    if (!layout) return;
    let distance = 0;
    const draw = (drawn: number) => {
      distance = drawn;
      layout.style.setProperty('--pull', `${drawn}px`);
      layout.style.setProperty('--pull-progress', String(Math.min(1, drawn / enough)));
      layout.toggleAttribute('data-pulled', drawn > 0);
    };
    return watchPull(layout, {
      moved: draw,
      released: () => {
        const isEnough = distance >= enough;
        draw(0);
        if (isEnough) void forShopper(refresh);
      },
    });
  }, []);

  return (
    <>
      <button type="button" class="btn header-help visually-hidden" onClick={refresh}>
        {t.refresh}
      </button>
      <div class="pull-sign" ref={sign} role="status" data-refreshing={isBusy.value || undefined}>
        {isBusy.value ? <span class="spinner" /> : <Icon name="arrowDown" />}
        {isBusy.value && <span class="visually-hidden">{t.refreshing}</span>}
      </div>
    </>
  );
}
