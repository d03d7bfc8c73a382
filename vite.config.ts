import react from '@vitejs/plugin-react';
import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import app from './package.json' with { type: 'json' };
import { firstScreenOnly } from './scripts/firstScreenOnly.ts';
import { picturesWithPages } from './scripts/picturesWithPages.ts';

export default defineConfig({
  plugins: [react(), picturesWithPages(), firstScreenOnly()],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  define: { __APP_VERSION__: JSON.stringify(app.version) },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 1200,
    rolldownOptions: {
      // Importing from an index, such as the UI kit's or the API's, brings only the files that are used, and their styles.
      treeshake: { moduleSideEffects: [{ test: /\/src\/(?!main\.|ui_kit\/(gallery|images\/allPictures)).*\.tsx?$/, sideEffects: false }] },
      output: {
        codeSplitting: {
          groups: [
            // What a browser has in place of a phone's facts is asked for at once; fetched apart they'd come one after the other.
            { name: 'phone', test: /node_modules\/@capacitor\/(core|preferences|device|network|app)\//, priority: 3 },
            // What the first screen needs comes in two files, which a browser reads side by side, and nothing else with it.
            { name: 'libraries', tags: ['$initial'], test: /node_modules/, priority: 2, includeDependenciesRecursively: false },
            { name: 'start', tags: ['$initial'], priority: 1, includeDependenciesRecursively: false },
            // Small pieces that many pages share come in one file instead of dozens.
            { name: 'shared', test: /\/src\/(ui_kit|core|base_business|platform|api_repository)\//, minShareCount: 4 },
          ],
        },
      },
    },
  },
  worker: { format: 'es' },
  // Its files find each other by their own addresses.
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm'] },
  test: { pool: 'threads', include: ['{src,hospital}/**/*.test.{ts,tsx}'] },
});
