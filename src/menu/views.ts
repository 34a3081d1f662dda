import { drawScreen } from '../runtime/screen.ts';
import {
  AcceptedLegalAndTerms,
  AccountManagment,
  CancelKXCard,
  ChangeLanguage,
  DeleteAccount,
  FAQCategoryList,
  FAQTopicDetails,
  FAQTopicDetails2,
  FAQTopicList,
  Help,
  Localization,
  LogOut,
  PhoneNumberAuthorization,
  Profile,
  SetNotifications,
  SetPIN,
  Settings,
  TobaccoArea,
  UserInfo,
} from './screens.ts';

drawScreen(Profile, () => import('./profile/Profile.tsx').then((module) => module.Profile));
drawScreen(UserInfo, () => import('./profile/UserInfo.tsx').then((module) => module.UserInfo));

drawScreen(Settings, () => import('./settings/Settings.tsx').then((module) => module.Settings));
drawScreen(ChangeLanguage, () =>
  import('./settings/ChangeLanguage.tsx').then((module) => module.ChangeLanguage),
);
drawScreen(Localization, () => import('./settings/Localization.tsx').then((module) => module.Localization));
drawScreen(LogOut, () => import('./settings/LogOut.tsx').then((module) => module.LogOut));
drawScreen(SetNotifications, () =>
  import('./settings/SetNotifications.tsx').then((module) => module.SetNotifications),
);
drawScreen(SetPIN, () => import('./settings/SetPIN.tsx').then((module) => module.SetPIN));

drawScreen(AccountManagment, () =>
  import('./account/AccountManagment.tsx').then((module) => module.AccountManagment),
);
drawScreen(CancelKXCard, () => import('./account/CancelKXCard.tsx').then((module) => module.CancelKXCard));
drawScreen(DeleteAccount, () => import('./account/DeleteAccount.tsx').then((module) => module.DeleteAccount));
drawScreen(TobaccoArea, () => import('./account/TobaccoArea.tsx').then((module) => module.TobaccoArea));
drawScreen(PhoneNumberAuthorization, () =>
  import('./account/PhoneNumberAuthorization.tsx').then((module) => module.PhoneNumberAuthorization),
);
drawScreen(AcceptedLegalAndTerms, () =>
  import('./account/AcceptedLegalAndTerms.tsx').then((module) => module.AcceptedLegalAndTerms),
);

drawScreen(Help, () => import('./help/Help.tsx').then((module) => module.Help));
drawScreen(FAQCategoryList, () =>
  import('./help/FAQCategoryList.tsx').then((module) => module.FAQCategoryList),
);
drawScreen(FAQTopicList, () => import('./help/FAQTopicList.tsx').then((module) => module.FAQTopicList));
drawScreen(FAQTopicDetails, () =>
  import('./help/FAQTopicDetails.tsx').then((module) => module.FAQTopicDetails),
);
drawScreen(FAQTopicDetails2, () =>
  import('./help/FAQTopicDetails.tsx').then((module) => module.FAQTopicDetails2),
);
