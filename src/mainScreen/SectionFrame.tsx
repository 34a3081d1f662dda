import type { ComponentChildren } from 'preact';
import { useContext, useEffect, useRef } from 'preact/hooks';
import { focusTitle } from '../components/layouts/useLayout.ts';
import type { HomeSection } from '../model/HomeSection.ts';
import { OwnPlace } from '../runtime/navigation/OwnPlace.ts';
import type { MainScreen } from './MainScreen.ts';
import './sectionFrame.css';

interface SectionFrameProps {
  id: string;
  of: HomeSection;
  main: Pick<InstanceType<typeof MainScreen>, 'activeSection' | 'loaded'>;
  children: ComponentChildren;
}

/** Draws a section of the main screen when it is first needed, and afterwards only shows and hides it. */
export function SectionFrame({ id, of, main: { activeSection, loaded }, children }: SectionFrameProps) {
  const screen = useContext(OwnPlace);
  const place = useRef<HTMLDivElement>(null);
  const isShown = activeSection.value === of;
  useEffect(() => {
    // The tapped element is hidden with the previous section, so the focus needs another place.
    const hasFocus = place.current?.contains(document.activeElement);
    if (isShown && !hasFocus && place.current) focusTitle(place.current);
  }, [isShown]);
  return (
    <div id={id} class="home-section" ref={place} inert={!isShown}>
      <OwnPlace.Provider value={`${screen}/${of}`}>{loaded.value.has(of) && children}</OwnPlace.Provider>
    </div>
  );
}
