import { createHash } from 'node:crypto';
import { extname } from 'node:path';
import { change } from '../change.ts';

const project = 'platforms/ios/App/App.xcodeproj/project.pbxproj';

/** Xcode refers to everything by a number of its own. */
const numberOf = (what: string) => createHash('sha256').update(what).digest('hex').slice(0, 24).toUpperCase();

const types: Record<string, string> = {
  '.plist': 'text.plist.xml',
  '.strings': 'text.plist.strings',
  '.xcprivacy': 'text.xml',
};

function reference(path: string, name = path): string {
  const type = types[extname(path)];
  return `\t\t${numberOf(path)} = {isa = PBXFileReference; lastKnownFileType = ${type}; name = "${name}"; path = "${path}"; sourceTree = "<group>"; };\n`;
}

/** Packages something with the app: `entry` is what the project is to know of it. */
const addResource = (name: string, section: string, entry: string) =>
  change(
    project,
    [`/* End ${section} section */`, `${entry}/* End ${section} section */`],
    [
      '/* End PBXBuildFile section */',
      `\t\t${numberOf(`build ${name}`)} = {isa = PBXBuildFile; fileRef = ${numberOf(name)}; };\n/* End PBXBuildFile section */`,
    ],
    // Assets stand in the folder and among the resources already, in this order.
    ['/* Assets.xcassets */,\n', `/* Assets.xcassets */,\n\t\t\t\t${numberOf(name)},\n`],
    [
      '/* Assets.xcassets in Resources */,\n',
      `/* Assets.xcassets in Resources */,\n\t\t\t\t${numberOf(`build ${name}`)},\n`,
    ],
  );

export const addFile = (name: string) => addResource(name, 'PBXFileReference', reference(name));

/** A file that there is in several languages, each in a folder of its own. */
export async function addTranslated(name: string, languages: readonly string[]): Promise<void> {
  const paths = languages.map((language) => `${language}.lproj/${name}`);
  const children = paths.map((path) => `\t\t\t\t${numberOf(path)},\n`).join('');
  const group = `isa = PBXVariantGroup; children = (\n${children}\t\t\t); name = ${name}; sourceTree = "<group>";`;
  await addResource(name, 'PBXVariantGroup', `\t\t${numberOf(name)} = {${group} };\n`);
  const end = '/* End PBXFileReference section */';
  const references = paths.map((path, at) => reference(path, languages[at])).join('');
  await change(
    project,
    [end, references + end],
    ['\t\t\t\ten,\n', languages.map((language) => `\t\t\t\t${language},\n`).join('')],
  );
}

/** Adds a setting of the app's, for both kinds of builds. */
export function addSetting(name: string, value: string): Promise<void> {
  const neighbour = '\t\t\t\tINFOPLIST_FILE = App/Info.plist;\n';
  return change(project, [neighbour, `\t\t\t\t${name} = "${value}";\n${neighbour}`]);
}

/** The store offers the app to no older phone: its page would not start there. */
export const requireSystem = (version: string) =>
  change(project, ['IPHONEOS_DEPLOYMENT_TARGET = 15.0;', `IPHONEOS_DEPLOYMENT_TARGET = ${version};`]);
