// Every file that answers calls of the app, or sends something by itself.
import './activityLog.ts';
import './card/cardAnswers.ts';
import './content/loyaltyAnswers.ts';
import './content/phoneCountries.ts';
import './customerEvents.ts';
import './customers/customerAnswers.ts';
import './devices.ts';
import './diffJson.ts';
import './home/homeAnswers.ts';
import './leaflets/leafletAnswers.ts';
import './offers/offerAnswers.ts';
import './receipts/receiptAnswers.ts';
import './shell.ts';
import './signIn/logIn.ts';
import './signIn/phoneAnswers.ts';
import './signIn/tutorialAnswers.ts';
import './stores/storeAnswers.ts';
