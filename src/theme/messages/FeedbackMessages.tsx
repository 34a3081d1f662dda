import { useEffect, useRef } from 'preact/hooks';
import { texts } from '../../runtime/values/texts.ts';
import {
  closeFeedback,
  type FeedbackMessage,
  FeedbackMessage_Type,
  feedbackMessage,
} from '../../runtime/work/feedback.ts';
import './feedback.css';
import { Icon } from '../icons/Icon.tsx';
import type { IconName } from '../icons/icons.ts';

const t = texts({ 'pl-PL': { close: 'Zamknij' }, 'en-001': { close: 'Close' } });

const { Success, Warning, Error: Failure } = FeedbackMessage_Type;
const looks: Record<number, { name: string; icon: IconName }> = {
  [Success]: { name: 'success', icon: 'check' },
  [Warning]: { name: 'warning', icon: 'warning' },
  [Failure]: { name: 'error', icon: 'error' },
};
const usual = { name: 'info', icon: 'info' } as const;

/** Time to find the message, and to read it. */
const milliseconds = (text: string) => 4_000 + 60 * text.length;

/** The short message at the top of the screen. */
export function FeedbackMessages() {
  const message = feedbackMessage.value;
  const place = useRef<HTMLDivElement>(null);
  /** What had the focus before the cross got it. */
  const before = useRef<EventTarget | null>(null);

  useEffect(() => {
    // Shown anew for each message, it comes above a dialog that has opened since.
    place.current?.hidePopover();
    place.current?.showPopover();
    if (!message) return;
    const timer = setTimeout(closeFeedback, milliseconds(message.text));
    return () => clearTimeout(timer);
  }, [message]);

  const { name, icon } = looks[message?.type ?? 0] ?? usual;
  const text = message && <Text {...message} />;
  const isUrgent = message?.type === Failure;
  return (
    <div class="feedback" ref={place} popover="manual">
      <div class={message && `feedback-card feedback-card-${name}`}>
        {message && <Icon name={icon} />}
        {/* Screen readers watch both places, so they are there before a message is. */}
        <div role="status">{!isUrgent && text}</div>
        <div role="alert">{isUrgent && text}</div>
        {message && (
          <button
            type="button"
            class="btn-icon"
            onFocus={({ relatedTarget }) => {
              before.current = relatedTarget;
            }}
            onClick={({ detail }) => {
              closeFeedback();
              // Whoever closes it by the keyboard goes on where they were.
              if (detail === 0) (before.current as HTMLElement | null)?.focus({ preventScroll: true });
            }}
          >
            <Icon name="close" label={t.close} />
          </button>
        )}
      </div>
    </div>
  );
}

function Text({ text, open }: FeedbackMessage) {
  if (!open) return <span class="feedback-text">{text}</span>;
  const follow = () => {
    closeFeedback();
    return open();
  };
  return (
    <button type="button" class="feedback-text" onClick={follow}>
      {text}
    </button>
  );
}
