/*
 * Declares screens in two flows, `MenuScreens` and `FAQ`. The options that the screens of a flow
 * share lie in one object: a screen without inputs passes it as it is, and one with inputs spreads
 * it into an object of its own. No screen here is marked public.
 */
import { backDestination } from '../runtime/navigation/backDestination.ts';
import { screen } from '../runtime/navigation/screen.ts';
import { boolean, integer, longInteger } from '../runtime/values/fields.ts';

/**
 * A key added here reaches every screen of this flow, also `AcceptedLegalAndTerms`, which spreads
 * it before its own inputs.
 */
const menu = { flow: 'MenuScreens' };

export const Profile = screen('Profile', menu);
export const UserInfo = screen('UserInfo', menu);
export const Settings = screen('Settings', menu);
export const ChangeLanguage = screen('ChangeLanguage', menu);
export const Localization = screen('Localization', menu);
export const LogOut = screen('LogOut', menu);
export const SetNotifications = screen('SetNotifications', menu);
export const SetPIN = screen('SetPIN', menu);

export const AccountManagment = screen('AccountManagment', menu);
export const CancelKXCard = screen('CancelKXCard', menu);
export const DeleteAccount = screen('DeleteAccount', menu);
export const TobaccoArea = screen('TobaccoArea', menu);
export const PhoneNumberAuthorization = screen('PhoneNumberAuthorization', menu);
export const AcceptedLegalAndTerms = screen('AcceptedLegalAndTerms', {
  ...menu,
  inputs: {
    IsShownOnly: boolean(),
    /** Shows the document of this category alone. */
    LegalCategoryId: integer(),
  },
});

export const Help = screen('Help', menu);

/**
 * The questions have a flow of their own, while `Help` above belongs to `MenuScreens`.
 */
const faq = { flow: 'FAQ' };

export const FAQCategoryList = screen('FAQCategoryList', {
  ...faq,
  inputs: { BackDestinatnion: backDestination('', 'Help', 'More') },
});
export const FAQTopicList = screen('FAQTopicList', { ...faq, inputs: { FAQCategoryId: longInteger() } });
/** A question that was searched for. */
export const FAQTopicDetails = screen('FAQTopicDetails', { ...faq, inputs: { FAQTopicId: longInteger() } });
/** A question of a category. */
export const FAQTopicDetails2 = screen('FAQTopicDetails2', { ...faq, inputs: { FAQTopicId: longInteger() } });
