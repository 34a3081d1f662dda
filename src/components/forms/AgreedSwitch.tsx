import { useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';

interface AgreedSwitchProps {
  /** As the back end holds it; undefined as long as nobody knows. */
  IsOn: boolean | undefined;
  /** Ends when `IsOn` says what the back end has agreed to; fails when it has not. */
  change(IsOn: boolean): Promise<unknown>;
  /** What it is for. */
  children: ComponentChildren;
}

/** Turns something on or off that the back end keeps. What was refused never stays on show as if it held. */
export function AgreedSwitch({ IsOn, change, children }: AgreedSwitchProps) {
  /** The shopper's last choice, until its answer is there. */
  const choice = useSignal<{ IsOn: boolean }>();

  const choose = async (chosen: { IsOn: boolean }) => {
    choice.value = chosen;
    try {
      return await change(chosen.IsOn);
    } finally {
      if (choice.peek() === chosen) choice.value = undefined;
    }
  };
  return (
    <label>
      <span class="grow">{children}</span>
      <input
        type="checkbox"
        class="switch"
        checked={choice.value ? choice.value.IsOn : IsOn}
        disabled={IsOn === undefined}
        onChange={({ currentTarget }) => choose({ IsOn: currentTarget.checked })}
      />
    </label>
  );
}
