import { createHash } from 'node:crypto';
import { parse } from 'node:path';
import { defaultClientConditions, defineConfig, type Plugin, type Rolldown } from 'vite';
import { licenceNotices } from './scripts/licenceNotices.ts';

/** Builds the service worker, and tells it which files this version of the app consists of. */
function serviceWorker(): Plugin {
  const fileName = 'serviceWorker.js';
  return {
    name: 'service-worker',
    apply: 'build',
    buildStart() {
      this.emitFile({ type: 'chunk', id: 'src/platform/app/serviceWorker.ts', fileName });
    },
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        const worker = bundle[fileName];
        if (worker?.type !== 'chunk') throw new Error(`there is no ${fileName}`);
        const isNeeded = (name: string) => name !== fileName && !/\.(map|md)$/.test(name);
        const files = Object.keys(bundle).filter(isNeeded);
        const content = createHash('sha256');
        for (const name of files.sort()) {
          const file = bundle[name];
          content.update(name).update(file?.type === 'chunk' ? file.code : (file?.source ?? ''));
        }
        const appContent = {
          version: content.digest('hex').slice(0, 16),
          files: files.map((name) => `/${name}`),
        };
        worker.code = `const appContent=${JSON.stringify(appContent)};${worker.code}`;
      },
    },
  };
}

/** Fetches what every start needs in one go, behind the first script, and compiles none of it before the card stands. */
function preload(...names: string[]): Plugin {
  const link = (file: string, attrs: object) => ({
    tag: 'link',
    attrs: { ...attrs, href: `/${file}`, crossorigin: true, fetchpriority: 'low' },
    injectTo: 'body' as const,
  });
  return {
    name: 'preload',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      handler: (_, { bundle = {} }) =>
        Object.values(bundle)
          .filter((file) => file.type === 'chunk')
          .filter(({ name }) => names.includes(name))
          .flatMap(({ fileName, viteMetadata }) => [
            link(fileName, { rel: 'preload', as: 'script' }),
            ...[...(viteMetadata?.importedCss ?? [])].map((css) =>
              link(css, { rel: 'preload', as: 'style' }),
            ),
          ]),
    },
  };
}

const isOfThePage = (file: string) => !file.includes('serviceWorker');
const roomOf = (file: string) => /[\\/]src[\\/](\w+)[\\/]/.exec(file)?.[1] ?? null;

/** The name of a file that others ask for only when they need it: mostly it brings a large package. */
const nameIfAskedFor: Rolldown.CodeSplittingNameFunction = (file, build) => {
  const askedBy = build.getModuleInfo(file)?.dynamicImporters.filter((other) => !other.endsWith('views.ts'));
  return askedBy?.length && !file.includes('node_modules') ? parse(file).name : null;
};

/**
 * Few files, since each costs time of its own. A group takes what it imports along, unless one before it has
 * that already.
 */
const groups: Rolldown.CodeSplittingGroup[] = [
  { name: 'start', tags: ['$initial'], test: isOfThePage },
  { name: 'app', test: /[\\/]src[\\/]main\.tsx$/ },
  { name: 'home', test: /[\\/]src[\\/]home[\\/]/ },
  { name: 'phone', test: /node_modules[\\/](@capacitor|capacitor-)/ },
  { name: nameIfAskedFor, debugName: 'asked for', test: isOfThePage },
  { name: roomOf, debugName: 'rooms', test: isOfThePage },
];

export default defineConfig(({ mode }) => ({
  plugins: [serviceWorker(), preload('rolldown-runtime', 'app', 'home'), licenceNotices],
  // The mode chooses the environment: see "imports" in package.json.
  resolve: { conditions: [mode, ...defaultClientConditions] },
  build: {
    target: ['chrome119', 'safari17.4'],
    assetsInlineLimit: 1024,
    license: { fileName: 'licences.md' },
    rolldownOptions: { output: { codeSplitting: { groups } } },
  },
  worker: { format: 'es' },
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm'] },
}));
