import { useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';

interface AgreedSwitchProps {
  /** The value at the back end; undefined while it is not known. */
  IsOn: boolean | undefined;
  /** Asks the back end. It ends when `IsOn` has the new value, and fails when the back end refuses it. */
  change(IsOn: boolean): Promise<unknown>;
  /** The label. */
  children: ComponentChildren;
}

/** A switch for a value at the back end. After a refusal it shows the old value again. */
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
