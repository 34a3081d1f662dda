import {
  type FormFieldName,
  FormFieldRec,
  FormItemsVisibilityRec,
  type ItemFormFileldsRec,
} from '../complaint/formRecords.ts';

/** Sorts a topic's settings by the names of the fields. A field without a setting stays hidden. */
export function FieldRule(settings: readonly ItemFormFileldsRec[]): FormItemsVisibilityRec {
  const visibility = FormItemsVisibilityRec();
  for (const Name of Object.keys(visibility) as FormFieldName[]) {
    const setting = settings.find((one) => one.Name === Name);
    visibility[Name] = FormFieldRec(setting && { ...setting, Name });
  }
  return visibility;
}
