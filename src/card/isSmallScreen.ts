import { signal } from '@preact/signals';

const CheckIsSmallScreen = () => screen.width < 360 || screen.height < 720;

/** Whether the phone's display has no room for the card in its usual size. A turn of the phone changes that. */
export const isSmallScreen = signal(CheckIsSmallScreen());

addEventListener('resize', () => {
  isSmallScreen.value = CheckIsSmallScreen();
});
