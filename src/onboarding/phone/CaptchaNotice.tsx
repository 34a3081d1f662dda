import { InjectHTML } from '../../components/receivedText/InjectHTML.tsx';
import { OpenExternalLink } from '../../components/receivedText/OpenExternalLink.ts';
import { captcha } from '../../platform/captcha.ts';
import { useData } from '../../runtime/calls/useData.ts';

const ExtLinks = 'ExtLinks';

/** The captcha works without a badge, so its notice stands on the page. */
export function CaptchaNotice() {
  const found = useData(captcha, { isOptional: true });
  return (
    <div class="hint" id={ExtLinks}>
      <InjectHTML HTML={found.value?.notice} OnWritten={() => OpenExternalLink(ExtLinks)} />
    </div>
  );
}
