/** The phone's screen, such as "390x844". */
export const GetWidthAndHeightScreen = () => `${screen.width}x${screen.height}`;
