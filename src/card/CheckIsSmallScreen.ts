/** Whether the phone's display has no room for the card in its usual size. */
export const CheckIsSmallScreen = () => screen.width < 360 || screen.height < 720;
