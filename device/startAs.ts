import { languageOf } from '../src/model/configuration/Language.ts';
import { VQM_Login } from '../src/onboarding/login/VQM_Login.ts';
import { Zivrana } from '../src/phoneData/Zivrana.ts';
import { askBackEnd } from '../src/platform/askBackEnd.ts';
import { connectBackEnd } from '../src/runtime/calls/serverCall.ts';
import { ownerOfData, userOfSession } from '../src/runtime/calls/session.ts';
import { forgetAllVariables } from '../src/runtime/values/clientVariables.ts';
import { setLocale } from '../src/runtime/values/texts.ts';

connectBackEnd(askBackEnd(''));

/** Starts the app as on a new phone on which this customer has just signed in. */
export async function startAs(phoneNumber: string): Promise<void> {
  const display = document.querySelector<HTMLIFrameElement>('.display');
  if (!display) return;
  await show(display, 'about:blank');
  await emptyStorage();
  await fetch('/back-end/sign-in', { method: 'POST', body: JSON.stringify({ phoneNumber }) });
  // This page and the app share one store, so the app finds here what its own sign-in would leave.
  const { NewCustomer } = await VQM_Login({ PhoneNumber: phoneNumber, PinCode: '' });
  ownerOfData.value = userOfSession.peek();
  setLocale(NewCustomer.Locale);
  Zivrana.LanguageId.value = languageOf(NewCustomer.Locale);
  await show(display, '/');
}

const show = (display: HTMLIFrameElement, address: string) =>
  new Promise((resolve) => {
    display.addEventListener('load', resolve, { once: true });
    display.src = address;
  });

async function emptyStorage(): Promise<void> {
  localStorage.clear();
  forgetAllVariables();
  indexedDB.deleteDatabase('files');
  const files = await navigator.storage.getDirectory();
  for await (const name of files.keys()) await removeWhenFree(files, name);
}

/** The app's worker lets go of its database a moment after the app has been closed. */
async function removeWhenFree(files: FileSystemDirectoryHandle, name: string, triesLeft = 20): Promise<void> {
  try {
    await files.removeEntry(name, { recursive: true });
  } catch (failure) {
    if (triesLeft === 0) throw failure;
    await new Promise((resolve) => setTimeout(resolve, 100));
    await removeWhenFree(files, name, triesLeft - 1);
  }
}
