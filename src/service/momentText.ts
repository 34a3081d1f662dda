import { DateToLongText } from '../common/longDates.ts';

/** "28 czerwca 2024, 14:05". */
export const momentText = (dateTime: string) => `${DateToLongText(dateTime)}, ${dateTime.slice(11, 16)}`;
