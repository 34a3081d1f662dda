import { render } from 'preact';
import { DevicePage } from './DevicePage.tsx';
import { phone } from './phone.ts';

// Set before the app's window opens, because the app looks for the phone at once.
globalThis.simulatedPhone = phone;
render(<DevicePage />, document.body);
