import { useData } from '../../runtime/calls/useData.ts';

/** The number in groups, as people write it abroad. Until the rules of its country are there, in one piece. */
export function usePhoneNumberFormated(PhoneNumber: string): string {
  const formated = useData(
    async () => {
      const { readPhoneNumber } = await import('../../common/phone/readPhoneNumber.ts');
      return readPhoneNumber(`+${PhoneNumber}`, '', true)?.formatInternational();
    },
    { isOptional: true },
  );
  return formated.value ?? `+${PhoneNumber}`;
}
