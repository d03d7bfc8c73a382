import react from '@vitejs/plugin-react';
import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import app from './package.json' with { type: 'json' };

export default defineConfig({
  plugins: [react()],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  define: { __APP_VERSION__: JSON.stringify(app.version) },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 1200,
    // A page that imports from the UI kit's index gets only the pieces that it uses, and only their styles.
    rolldownOptions: {
      treeshake: { moduleSideEffects: [{ test: /\/src\/ui_kit\/(?!gallery\/).*\.tsx?$/, sideEffects: false }] },
      output: {
        codeSplitting: {
          groups: [
            // The first screen needs the phone's facts before anything else; fetched apart they'd come one after the other.
            { name: 'phone', test: /node_modules\/@capacitor\/(core|preferences|device|network|app)\// },
            // Small pieces that many pages share come in one file instead of dozens.
            { name: 'shared', test: /\/src\/(ui_kit|core|base_business|platform)\//, minShareCount: 4 },
          ],
        },
      },
    },
  },
  worker: { format: 'es' },
  // Its files find each other by their own addresses.
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm', '@ffmpeg/ffmpeg', '@ffmpeg/core'] },
  test: { include: ['{src,hospital}/**/*.test.{ts,tsx}'] },
});
