/*
 * Gives the declared screens their components by handing drawScreen a loader for each. It exports
 * nothing: importing it is what makes the connections, and the component modules are fetched when
 * a loader is called.
 */
import { drawScreen } from '../runtime/screen.ts';
import {
  ApplicationIsOutdated,
  BackgroundUpdate,
  ErrorMessage,
  ErrorScreen,
  Info,
  InvalidPermissions,
  Localstorage,
  TechnicalBreakScreen,
} from './screens.ts';

// The loader picks the component out of the module by its export name, so renaming that export has
// to be followed here.
drawScreen(ErrorScreen, () => import('./failures/ErrorScreen.tsx').then((module) => module.ErrorScreen));
drawScreen(ErrorMessage, () => import('./failures/ErrorMessage.tsx').then((module) => module.ErrorMessage));
drawScreen(InvalidPermissions, () =>
  import('./failures/InvalidPermissions.tsx').then((module) => module.InvalidPermissions),
);
drawScreen(TechnicalBreakScreen, () =>
  import('./breaks/TechnicalBreakScreen.tsx').then((module) => module.TechnicalBreakScreen),
);
drawScreen(ApplicationIsOutdated, () =>
  import('./breaks/ApplicationIsOutdated.tsx').then((module) => module.ApplicationIsOutdated),
);
drawScreen(BackgroundUpdate, () =>
  import('./breaks/BackgroundUpdate.tsx').then((module) => module.BackgroundUpdate),
);
drawScreen(Info, () => import('./diagnostics/Info.tsx').then((module) => module.Info));
drawScreen(Localstorage, () =>
  import('./diagnostics/Localstorage.tsx').then((module) => module.Localstorage),
);
