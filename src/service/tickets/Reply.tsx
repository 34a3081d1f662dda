/*
 * Shows the form for a reply and passes what is typed or attached straight to the conversation's
 * draft, keeping no state of its own. Submitting goes through the model, and only a reply that was
 * sent while the screen is open leads onward.
 */
import { Icon } from '../../components/icons/Icon.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { MultipleImagesUpload } from '../photos/MultipleImagesUpload.tsx';
import type { Conversation } from './Conversation.ts';

const t = texts({
  'pl-PL': { write: 'Napisz odpowiedź', send: 'Wyślij' },
  'en-001': { write: 'Write a reply', send: 'Send' },
});

interface ReplyProps {
  conversation: InstanceType<typeof Conversation>;
  RedirectAfterSaving(): Onward;
}

/** The field for the customer's next message, with its photos. */
export function Reply({ conversation, RedirectAfterSaving }: ReplyProps) {
  const { MessageContent, attached, isSending } = conversation;
  const { photos, areMissing, isUploading, events } = attached;
  // Spaces alone count as nothing, but a photo without text can be sent.
  const isEmpty = !MessageContent.value.trim() && !photos.value.length;
  const SaveMessageOnClick = async (event: Event) => {
    // Otherwise the browser would submit the form itself and load a page.
    event.preventDefault();
    return (await conversation.SaveMessageOnClick()) ? RedirectAfterSaving() : undefined;
  };
  // The text is locked while sending, because the draft is dropped on success and anything typed
  // meanwhile would go with it.
  return (
    <form class="reply" data-text={MessageContent.value} onSubmit={SaveMessageOnClick}>
      <MultipleImagesUpload
        UploadedFilesList2={photos}
        ShowLoading={isUploading.value}
        areMissing={areMissing.value}
        IsEnabled={!isSending.value}
        {...events}
      />
      <textarea
        rows={1}
        placeholder={t.write}
        aria-label={t.write}
        value={MessageContent.value}
        disabled={isSending.value}
        onInput={({ currentTarget }) => conversation.write(currentTarget.value)}
      />
      <button type="submit" class="btn btn-primary reply-send" disabled={isEmpty || isUploading.value}>
        <Icon name="arrowUp" label={t.send} />
      </button>
    </form>
  );
}
