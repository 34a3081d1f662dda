import { addDays } from '../../common/calendar.ts';
import { today, toMoment } from '../../runtime/values/dateTime.ts';
import { currentLocale, texts } from '../../runtime/values/texts.ts';

/** "środa" becomes "w środę", and "jutro" stays. */
const inPolish = (day: string) =>
  /^(dzisiaj|jutro)$/.test(day) ? day : `${day === 'wtorek' ? 'we' : 'w'} ${day.replace(/a$/, 'ę')}`;

export const hourTexts = texts({
  'pl-PL': {
    until: (time: string) => `Otwarte do ${time}`,
    always: 'Otwarte całą dobę',
    allDay: 'Całą dobę',
    closed: 'Zamknięte',
    opens: (day: string, time: string) => `Otwieramy ${inPolish(day)} o ${time}`,
    today: 'dzisiaj',
    tomorrow: 'jutro',
    hours: 'Godziny otwarcia',
    failed: 'Nie udało się pobrać godzin otwarcia.',
  },
  'en-001': {
    until: (time: string) => `Open until ${time}`,
    always: 'Open 24 hours',
    allDay: '24 hours',
    closed: 'Closed',
    opens: (day: string, time: string) => `Opens ${day} at ${time}`,
    today: 'today',
    tomorrow: 'tomorrow',
    hours: 'Opening hours',
    failed: 'The opening hours could not be loaded.',
  },
});

/** "06:00" as people say it. */
export const spoken = (time: string) => time.replace(/^0(?=\d)/, '');

/** The hours of one day. */
export function hoursText(from: string, to: string): string {
  if (from === to) return from === '00:00' ? hourTexts.allDay : hourTexts.closed;
  return `${spoken(from)}–${spoken(to)}`;
}

/** "today", "tomorrow", or the day of the week. */
export function dayName(day: string): string {
  if (day === today()) return hourTexts.today;
  if (day === addDays(today(), 1)) return hourTexts.tomorrow;
  return new Intl.DateTimeFormat(currentLocale.value, { weekday: 'long' }).format(toMoment(day));
}
