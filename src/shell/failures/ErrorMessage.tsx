import { useEffect } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { Layout_Zivrana } from '../../theme/layouts/Layout_Zivrana.tsx';
import { CommunicationErrorWithLogin, NoInternetConnection } from './ConnectionRetry.tsx';

export function ErrorMessage({ IsCommunicationError }: { IsCommunicationError: boolean }) {
  useEffect(() => AddAnalyticsLog('virtual_pageview', { page_title: 'ErrorMessage' }), []);
  return (
    <Layout_Zivrana>
      {IsCommunicationError ? <CommunicationErrorWithLogin /> : <NoInternetConnection />}
    </Layout_Zivrana>
  );
}
