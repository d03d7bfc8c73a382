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
    rolldownOptions: { treeshake: { moduleSideEffects: [{ test: /\/src\/ui_kit\/(?!gallery\/).*\.tsx?$/, sideEffects: false }] } },
  },
  worker: { format: 'es' },
  // Its files find each other by their own addresses.
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm'] },
  test: { include: ['{src,hospital}/**/*.test.{ts,tsx}'] },
});
