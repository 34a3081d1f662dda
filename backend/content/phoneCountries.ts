import { ServerDataSync_PhoneCountry } from '../../src/sync/units/OfflineDataSync_PhoneCountry.ts';
import { answer } from '../answer.ts';
import { featureToggles } from './featureToggles.ts';

/** Each country in its own language, since the call does not tell the app's. */
const countries = [
  ['PL', 'POL', '48', 'Polska'],
  ['AT', 'AUT', '43', 'Österreich'],
  ['BE', 'BEL', '32', 'België'],
  ['BG', 'BGR', '359', 'България'],
  ['CZ', 'CZE', '420', 'Česko'],
  ['DE', 'DEU', '49', 'Deutschland'],
  ['DK', 'DNK', '45', 'Danmark'],
  ['ES', 'ESP', '34', 'España'],
  ['FR', 'FRA', '33', 'France'],
  ['GB', 'GBR', '44', 'Great Britain'],
  ['HU', 'HUN', '36', 'Magyarország'],
  ['IE', 'IRL', '353', 'Ireland'],
  ['IT', 'ITA', '39', 'Italia'],
  ['LT', 'LTU', '370', 'Lietuva'],
  ['LV', 'LVA', '371', 'Latvija'],
  ['NL', 'NLD', '31', 'Nederland'],
  ['NO', 'NOR', '47', 'Norge'],
  ['RO', 'ROU', '40', 'România'],
  ['SE', 'SWE', '46', 'Sverige'],
  ['SK', 'SVK', '421', 'Slovensko'],
  ['UA', 'UKR', '380', 'Україна'],
] as const;

answer(ServerDataSync_PhoneCountry, () => ({
  LocalPhoneCountries: countries.map(([Alpha2code, Alpha3code, PhoneIndicator, Country]) => ({
    Alpha2code,
    Alpha3code,
    PhoneIndicator,
    Country,
  })),
  CollectOnboardingActivity: true,
  SourceCodeVersion: 'development',
  FeatureToggleJSON: featureToggles(),
  RegexForBarcode: '^([0-9]{8}|[0-9]{12,13})$',
}));
