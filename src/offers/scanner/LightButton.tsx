import { useSignal } from '@preact/signals';
import { Icon } from '../../components/icons/Icon.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({ 'pl-PL': { light: 'Latarka' }, 'en-001': { light: 'Light' } });

/** Switches the lamp beside the camera, for dark shelves. The camera turns it off when it closes. */
export function LightButton({ switchLight }: { switchLight(isOn: boolean): Promise<void> }) {
  const isOn = useSignal(false);
  const toggle = async () => {
    await switchLight(!isOn.value);
    isOn.value = !isOn.value;
  };
  return (
    <button type="button" class="camera-view-light" aria-pressed={isOn.value} onClick={toggle}>
      <Icon name="flash" label={t.light} />
    </button>
  );
}
