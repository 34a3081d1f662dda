import { drawScreen } from '../runtime/screen.ts';
import { NewForceShowLegalDocuments, OnBoarding, Tutorial } from './screens.ts';

drawScreen(OnBoarding, () => import('./OnBoarding.tsx').then((module) => module.OnBoarding));
drawScreen(Tutorial, () => import('./tutorial/Tutorial.tsx').then((module) => module.Tutorial));
drawScreen(NewForceShowLegalDocuments, () =>
  import('./legal/NewForceShowLegalDocuments.tsx').then((module) => module.NewForceShowLegalDocuments),
);
