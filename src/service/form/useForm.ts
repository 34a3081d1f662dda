/*
 * Creates the form's three models, each built on those before it: the complaint from its draft,
 * the sources on the complaint, and the checks on both. It then starts loading and hands the
 * gathered stores to the sources.
 */
import { untracked, useComputed, useModel } from '@preact/signals';
import { useEffect, useRef } from 'preact/hooks';
import { useData } from '../../runtime/calls/useData.ts';
import { background } from '../../runtime/work/run.ts';
import { isStoreToCome } from '../../sync/isStoreToCome.ts';
import { Complaint } from './complaint/Complaint.ts';
import { complaintDraft } from './complaint/complaintDraft.ts';
import { FormChecks } from './complaint/FormChecks.ts';
import { FormSources } from './complaint/FormSources.ts';
import type { FormVariables } from './complaint/formCalls.ts';
import { gatherStores } from './fields/storeEntries.ts';

/** The form's models: the complaint, what the form loads, and its checks. */
export function useForm(about: FormVariables) {
  const { ItemId, IsStep1 } = about;
  const complaint = useModel(() => new Complaint(complaintDraft(about), ItemId));
  const sources = useModel(() => new FormSources(about, complaint));
  const checks = useModel(() => new FormChecks(complaint, sources));
  // `untracked` keeps the signals that `start` reads at once from becoming dependencies of this
  // call.
  useData(() => untracked(sources.start));
  // Runs again when the customer's store arrives, which may be a moment after the sign-in.
  const gathering = useData(async () => sources.takeStores(await gatherStores()), { isOptional: true });
  const isStoreOnItsWay = useComputed(() => gathering.pending.value || isStoreToCome());
  // Remembers the step of the last effect, so the call below runs on a return to the first step
  // (false, then true) but not when the form opens on it.
  const wasStep1 = useRef(IsStep1);
  useEffect(() => {
    if (IsStep1 && !wasStep1.current) background('OnParametersChanged', sources.OnParametersChanged);
    wasStep1.current = IsStep1;
  }, [sources, IsStep1]);
  return { complaint, sources, checks, isStoreOnItsWay };
}

export type FormModels = ReturnType<typeof useForm>;
