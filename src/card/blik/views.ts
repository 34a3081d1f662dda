import { drawScreen } from '../../runtime/screen.ts';
import {
  Blik0SetUpStart,
  Blik1SetUpWithCode,
  Blik1SetUpWithoutCode,
  Blik3Code,
  Blik4VerifyCode,
  Blik51CodeCancel,
  Blik51CodeExpire_FREEZ_FOR_NOW,
  Blik51CodeFailed,
  Blik51CodeFailedAppIsNoInBank,
  Blik51ServerUnavailable,
  Blik52CodeValid,
  BlikDesactivate,
  BlikDezactivateSuccessfully,
  BlikMenu,
  PaymentLegalTerms,
} from './screens.ts';

drawScreen(Blik0SetUpStart, () =>
  import('./setUp/Blik0SetUpStart.tsx').then((module) => module.Blik0SetUpStart),
);
drawScreen(PaymentLegalTerms, () =>
  import('./setUp/PaymentLegalTerms.tsx').then((module) => module.PaymentLegalTerms),
);
drawScreen(Blik1SetUpWithCode, () =>
  import('./setUp/Blik1SetUpWithCode.tsx').then((module) => module.Blik1SetUpWithCode),
);
drawScreen(Blik1SetUpWithoutCode, () =>
  import('./setUp/Blik1SetUpWithoutCode.tsx').then((module) => module.Blik1SetUpWithoutCode),
);

drawScreen(Blik3Code, () => import('./activation/Blik3Code.tsx').then((module) => module.Blik3Code));
drawScreen(Blik4VerifyCode, () =>
  import('./activation/Blik4VerifyCode.tsx').then((module) => module.Blik4VerifyCode),
);

drawScreen(Blik51CodeCancel, () =>
  import('./results/Blik51CodeCancel.tsx').then((module) => module.Blik51CodeCancel),
);
drawScreen(Blik51CodeExpire_FREEZ_FOR_NOW, () =>
  import('./results/Blik51CodeExpire_FREEZ_FOR_NOW.tsx').then(
    (module) => module.Blik51CodeExpire_FREEZ_FOR_NOW,
  ),
);
drawScreen(Blik51CodeFailed, () =>
  import('./results/Blik51CodeFailed.tsx').then((module) => module.Blik51CodeFailed),
);
drawScreen(Blik51CodeFailedAppIsNoInBank, () =>
  import('./results/Blik51CodeFailed.tsx').then((module) => module.Blik51CodeFailedAppIsNoInBank),
);
drawScreen(Blik51ServerUnavailable, () =>
  import('./results/Blik51ServerUnavailable.tsx').then((module) => module.Blik51ServerUnavailable),
);
drawScreen(Blik52CodeValid, () =>
  import('./results/Blik52CodeValid.tsx').then((module) => module.Blik52CodeValid),
);

drawScreen(BlikMenu, () => import('./menu/BlikMenu.tsx').then((module) => module.BlikMenu));
drawScreen(BlikDesactivate, () =>
  import('./menu/BlikDesactivate.tsx').then((module) => module.BlikDesactivate),
);
drawScreen(BlikDezactivateSuccessfully, () =>
  import('./menu/BlikDezactivateSuccessfully.tsx').then((module) => module.BlikDezactivateSuccessfully),
);
