import { Component, type ComponentChildren } from 'preact';
import { useLayoutEffect } from 'preact/hooks';
import { forPlace } from '../work/run.ts';
import { currentPlace, type Place } from './navigation.ts';
import { OwnPlace } from './OwnPlace.ts';
import { notePlaceDrawn } from './transition.ts';

/** Draws the screen on show. */
export function ScreenOutlet() {
  const place = currentPlace.value;
  return place ? <ScreenInstance key={place.key} place={place} /> : null;
}

function ScreenInstance({ place: { key, view: View, inputs } }: { place: Place }) {
  useLayoutEffect(notePlaceDrawn, []);
  return (
    <OwnPlace.Provider value={String(key)}>
      <FailureBoundary place={String(key)}>
        <View {...inputs} />
      </FailureBoundary>
    </OwnPlace.Provider>
  );
}

interface BoundaryProps {
  place: string;
  children: ComponentChildren;
}

/** A screen that fails while it is drawn goes the way of every failure, and leaves no half page behind. */
class FailureBoundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static override getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(failure: unknown) {
    notePlaceDrawn();
    void forPlace(this.props.place, () => Promise.reject(failure), true);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
