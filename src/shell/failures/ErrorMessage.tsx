/*
 * Logs the page view once per mount and shows one of two messages about the connection: after a
 * communication error the retry goes back, otherwise it leads to the home section.
 */
import { useEffect } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { CommunicationErrorWithLogin, NoInternetConnection } from './ConnectionRetry.tsx';

export function ErrorMessage({ IsCommunicationError }: { IsCommunicationError: boolean }) {
  useEffect(() => logPageView('ErrorMessage'), []);
  return (
    <Layout_Zivrana>
      {IsCommunicationError ? <CommunicationErrorWithLogin /> : <NoInternetConnection />}
    </Layout_Zivrana>
  );
}
