import { useRef } from 'preact/hooks';
import { Icon } from '../../components/icons/Icon.tsx';
import { canShare, type SharedPicture, share } from '../../platform/files/sharing.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, say } from '../../runtime/work/feedback.ts';
import { GetImageBase64FromURL } from './offerPageCalls.ts';
import { pictureFile } from './pictureFile.ts';

const t = texts({
  'pl-PL': { share: 'Udostępnij', unable: 'To urządzenie nie udostępnia obrazków.' },
  'en-001': { share: 'Share', unable: 'This device cannot share pictures.' },
});

interface SharePictureByURLProps {
  /** Without an ending, which depends on the kind of picture. */
  Filename: string;
  Message: string;
  URL: string;
}

/** Shares a picture through the phone's share sheet. */
export function SharePictureByURL({ Filename, Message, URL }: SharePictureByURLProps) {
  /** Kept for a second tap: browsers share only shortly after one, and on a slow line the picture comes too late. */
  const fetched = useRef<SharedPicture>(undefined);
  const sharePicture = async () => {
    if (!(await canShare())) return say(t.unable, FeedbackMessage_Type.Info);
    fetched.current ??= pictureFile(Filename, (await GetImageBase64FromURL({ FileURL: URL })).Base64);
    return share(Message, fetched.current);
  };
  return (
    <button type="button" class="btn-icon" onClick={sharePicture}>
      <Icon name="share" label={t.share} />
    </button>
  );
}
