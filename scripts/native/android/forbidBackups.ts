import { mkdir, writeFile } from 'node:fs/promises';
import { change } from '../change.ts';
import { manifestPath, tools } from './manifestPath.ts';

const resources = 'platforms/android/app/src/main/res/xml';

/** A release build's own check of this list knows no others, and ends it at one that it does not know. */
const domains = ['root', 'file', 'database', 'sharedpref', 'external']
  .map((domain) => `    <exclude domain="${domain}" path="." />`)
  .join('\n');

const rules = `<data-extraction-rules>
  <cloud-backup>
${domains}
  </cloud-backup>
  <device-transfer>
${domains}
  </device-transfer>
</data-extraction-rules>
`;

/** Some libraries say the opposite, which would end the build. */
const noBackup = `${tools} tools:replace="android:allowBackup" android:allowBackup="false"`;
/** From Android 12 on, the line above no longer keeps a new phone from taking everything over. */
const noTransfer = 'android:dataExtractionRules="@xml/data_extraction_rules"';

/** The stored card must not travel into somebody's backup, nor onto another phone. */
export async function forbidBackups(): Promise<void> {
  await mkdir(resources, { recursive: true });
  await writeFile(`${resources}/data_extraction_rules.xml`, rules);
  await change(manifestPath, ['android:allowBackup="true"', `${noBackup} ${noTransfer}`]);
}
