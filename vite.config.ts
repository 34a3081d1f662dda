import { createHash } from 'node:crypto';
import { defaultClientConditions, defineConfig, type Plugin } from 'vite';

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
        const files = Object.keys(bundle).filter((name) => name !== fileName && !name.endsWith('.map'));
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

export default defineConfig(({ mode }) => ({
  plugins: [serviceWorker()],
  // The mode chooses the environment: see "imports" in package.json.
  resolve: { conditions: [mode, ...defaultClientConditions] },
  build: { target: ['chrome119', 'safari17.4'], assetsInlineLimit: 1024 },
  worker: { format: 'es' },
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm'] },
}));
