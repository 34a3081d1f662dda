/*
 * Shows the app in a frame and, beside it, controls for what a phone would do to it: keys,
 * connection, camera, messages. The state lies in signals of phone.ts and signIn.ts, which the
 * controls read and set. Messages listens to the back end and hands fresh ones on to the simulated
 * phone, while PushForm makes a push message right here, without the back end.
 */
import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import type { PhoneMessage } from '../backend/phoneLine.ts';
import { HeldProduct } from './HeldProduct.tsx';
import { NativeQuestion } from './NativeQuestion.tsx';
import { People } from './People.tsx';
import { PositionChoice } from './PositionChoice.tsx';
import {
  displayBrightness,
  hasConnection,
  pressBackKey,
  pushToken,
  receivePush,
  setConnection,
  shakePhone,
  tapPush,
} from './phone.ts';
import { Reports } from './Reports.tsx';
import { askForCaptcha, asksForCaptcha, readsCodes, unreadSms } from './signIn.ts';

/** The app in a phone's frame, and beside it what a desktop browser lacks. */
export function DevicePage() {
  // A brightness below zero stands for automatic, and the frame then shows 0.8.
  return (
    <main class="device-page">
      <div
        class="phone"
        style={{ '--display-brightness': displayBrightness.value < 0 ? 0.8 : displayBrightness.value }}
      >
        <iframe class="display" src="/" title="The app" />
        <NativeQuestion />
      </div>
      <aside class="controls">
        <h1>Simulated phone</h1>
        <Keys />
        <PositionChoice />
        <HeldProduct />
        <People />
        <Messages />
        <PushForm />
        <Reports />
      </aside>
    </main>
  );
}

/**
 * Reading the brightness by its value draws this part anew with each change: 0.4 becomes "40 %",
 * and anything below zero "automatic".
 */
function Keys() {
  const brightness = displayBrightness.value;
  return (
    <section>
      <button type="button" onClick={pressBackKey}>
        Back key
      </button>
      <button type="button" onClick={shakePhone}>
        Shake
      </button>
      <label>
        <input
          type="checkbox"
          checked={hasConnection}
          onChange={(event) => setConnection(event.currentTarget.checked)}
        />
        Connection
      </label>
      <label>
        <input
          type="checkbox"
          checked={readsCodes}
          onChange={(event) => {
            readsCodes.value = event.currentTarget.checked;
          }}
        />
        Reads codes from SMS
      </label>
      <label>
        <input
          type="checkbox"
          checked={asksForCaptcha}
          onChange={(event) => askForCaptcha(event.currentTarget.checked)}
        />
        Captcha
      </label>
      <output>Brightness: {brightness < 0 ? 'automatic' : `${Math.round(brightness * 100)} %`}</output>
    </section>
  );
}

function Messages() {
  const messages = useSignal<PhoneMessage[]>([]);
  // The signal stays the same object between renderings, so the connection is opened once and
  // lasts until the component goes.
  useEffect(() => {
    const line = new EventSource('/back-end/messages');
    // The back end repeats all earlier messages each time the connection opens.
    line.onopen = () => {
      // EventSource connects again by itself after a break. Without emptying the list, the
      // repeated messages would stand in it twice.
      messages.value = [];
    };
    line.onmessage = ({ data }) => {
      const message: PhoneMessage = JSON.parse(data);
      // The newest message comes first.
      messages.value = [message, ...messages.value];
      // Keeps repeated messages from being delivered again: one sent two seconds ago reaches the
      // phone, one sent a minute ago is only listed. The sender's time is compared with the
      // browser's clock, so the two have to agree within seconds.
      const isNew = Date.now() - Date.parse(message.time) < 5_000;
      // A push message is for one phone only, so one with another token is left alone.
      if (message.kind === 'push' && message.token === pushToken.peek() && isNew)
        receivePush(message.message);
      if (message.kind === 'sms' && isNew) unreadSms.value = message.text;
    };
    // Otherwise the connection would stay open and go on delivering messages after the component
    // is gone.
    return () => line.close();
  }, [messages]);
  // The list holds push messages as well, but only the SMS are shown.
  const sms = messages.value.filter((message) => message.kind === 'sms');
  return (
    <section>
      <h2>Incoming SMS</h2>
      {sms.length === 0 && <p>None yet.</p>}
      <ol class="messages">
        {sms.map(({ number, text, time }) => (
          <li key={time}>
            <small>
              {new Date(time).toLocaleTimeString()} to +{number}
            </small>
            {text}
          </li>
        ))}
      </ol>
    </section>
  );
}

function PushForm() {
  const send = (event: SubmitEvent) => {
    // Without this the browser would send the form itself and load the page anew, and the app in
    // its frame with it.
    event.preventDefault();
    // The pressed button is among the fields only because it is passed along. This is how the two
    // buttons are told apart.
    const fields = new FormData(event.currentTarget as HTMLFormElement, event.submitter);
    // The button has no value, so its field is an empty text, and only its presence counts. A tap
    // passes on the address alone, while a received message carries title, text and address.
    if (fields.has('isTapped')) tapPush(String(fields.get('deepLink')));
    else receivePush({ ...Object.fromEntries(fields), extraDataList: [] });
  };
  return (
    <section>
      <h2>Push message</h2>
      <form onSubmit={send}>
        <input name="title" aria-label="Title" placeholder="Title" required />
        <input name="body" aria-label="Text" placeholder="Text" />
        <input name="deepLink" aria-label="Address" placeholder="Address" />
        <button type="submit">Send</button>
        <button type="submit" name="isTapped">
          Tap it outside the app
        </button>
      </form>
    </section>
  );
}
