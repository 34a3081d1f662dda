import { drawScreen, readAddress, screen } from '../../runtime/screen.ts';

/** Screens that others open already. Each goes from here by itself when its own folder declares it. */
const names = ['Household', 'LotteryHome'];

for (const name of names)
  if (!readAddress(`/Zivrana/${name}`))
    drawScreen(screen(name, { flow: 'MainFlow' }), () =>
      import('./ComingScreen.tsx').then((module) => module.ComingScreen),
    );
