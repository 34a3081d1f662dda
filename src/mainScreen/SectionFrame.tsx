import type { ComponentChildren } from 'preact';
import { useContext, useEffect, useRef } from 'preact/hooks';
import type { HomeSection } from '../model/HomeSection.ts';
import { OwnPlace } from '../runtime/navigation/OwnPlace.ts';
import type { MainScreen } from './MainScreen.ts';
import './sectionFrame.css';

interface SectionFrameProps {
  id: string;
  of: HomeSection;
  main: Pick<InstanceType<typeof MainScreen>, 'ActiveSection' | 'loaded'>;
  children: ComponentChildren;
}

/** A section's place on the main screen. It is built when it is first wanted, and only hidden afterwards. */
export function SectionFrame({ id, of, main: { ActiveSection, loaded }, children }: SectionFrameProps) {
  const screen = useContext(OwnPlace);
  const place = useRef<HTMLDivElement>(null);
  const isShown = ActiveSection.value === of;
  useEffect(() => {
    // What was tapped goes with the section before.
    const hasFocus = place.current?.contains(document.activeElement);
    if (isShown && !hasFocus) place.current?.querySelector('main')?.focus({ preventScroll: true });
  }, [isShown]);
  return (
    <div id={id} class="home-section" ref={place} inert={!isShown}>
      <OwnPlace.Provider value={`${screen}/${of}`}>{loaded.value.has(of) && children}</OwnPlace.Provider>
    </div>
  );
}
