import { Component, type ComponentChildren } from 'preact';
import { useLayoutEffect } from 'preact/hooks';
import { failed } from '../work/failures.ts';
import { currentPlace, type Place, placeIsDrawn } from './navigation.ts';

/** Draws the screen on show. */
export function ScreenOutlet() {
  const place = currentPlace.value;
  return place ? <ScreenInstance key={place.key} place={place} /> : null;
}

function ScreenInstance({ place: { view: View, inputs } }: { place: Place }) {
  useLayoutEffect(placeIsDrawn, []);
  return (
    <FailureBoundary>
      <View {...inputs} />
    </FailureBoundary>
  );
}

/** A screen that fails while it is drawn goes the way of every failure, and leaves no half page behind. */
class FailureBoundary extends Component<{ children: ComponentChildren }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static override getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(failure: unknown) {
    placeIsDrawn();
    failed(failure);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
