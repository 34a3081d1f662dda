import { LocaleRec } from '../../model/commonRecords.ts';
import { wrapper } from '../../model/wrapper.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { list } from '../../runtime/values/fields.ts';

/** The languages that the back end offers. */
export const GetLocales = serverCall('Zivrana/MenuScreens/ChangeLanguage/ScreenDataSetGetLocales', {
  client: 'Zivrana',
  max: 50,
  outputs: { List: list(wrapper('Locale', LocaleRec)) },
});
