import { change } from '../change.ts';

/** Saved receipts open in other programs. Of the app's files, the shell hands on only those that may be cleared. */
export const shareDocuments = () =>
  change('platforms/android/app/src/main/res/xml/file_paths.xml', [
    '</paths>',
    '    <files-path name="documents" path="Download/" />\n</paths>',
  ]);
