import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';

const images = fileURLToPath(new URL('../src/ui_kit/images/', import.meta.url));
const quotedName = /['"`](images\/[^'"`]*)/g;
const namesIn = (code: string) => [...code.matchAll(quotedName)].map(([, name]) => name!);

/**
 * Lets the app's pictures arrive with the first page that names one of them, in time for it: a module that names more
 * than the sign-in screen's few pictures imports them all.
 */
export function picturesWithPages(): Plugin {
  const first = new Set(namesIn(readFileSync(`${images}firstPictures.ts`, 'utf8')));
  return {
    name: 'pictures-with-pages',
    enforce: 'pre',
    transform: {
      filter: { id: { include: /\.tsx?$/, exclude: /\/node_modules\/|\/ui_kit\/images\// }, code: 'images/' },
      handler: (code) =>
        // On the last line, so that every other line keeps its number.
        namesIn(code).some((name) => !first.has(name)) ? { code: `${code}\nimport '@/ui_kit/images/allPictures';`, map: null } : undefined,
    },
  };
}
