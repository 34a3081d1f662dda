import { render } from 'preact';
import { DevicePage } from './DevicePage.tsx';
import { phone } from './phone.ts';

// The app looks for the phone as soon as its window opens, so the phone is there first.
globalThis.simulatedPhone = phone;
render(<DevicePage />, document.body);
