import { Icon } from '../../components/icons/Icon.tsx';
import { InjectHTML } from '../../components/receivedText/InjectHTML.tsx';
import { Language } from '../../model/configuration/Language.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import type { FormModels } from './useForm.ts';

/** The complaint's topic, with the advice and the link that the topic has. */
export function TopicNote({ complaint, sources }: Pick<FormModels, 'complaint' | 'sources'>) {
  const { WhyamIcontactingBOK, Reporttype } = complaint.ComplaintForm.value;
  const { IsVisible, Label_PL, Label_EN, URL } = sources.directLink.value;
  return (
    <div class="service-topic">
      <p class="hint">{[WhyamIcontactingBOK, Reporttype].filter(Boolean).join(' › ')}</p>
      <InjectHTML HTML={sources.description.value} />
      {IsVisible && (
        <a class="btn-text" href={URL}>
          {Zivrana.LanguageId.value === Language.PL ? Label_PL : Label_EN}
          <Icon name="external" />
        </a>
      )}
    </div>
  );
}
