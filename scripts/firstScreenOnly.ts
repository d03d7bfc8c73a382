import { posix } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin, Rollup } from 'vite';

const root = fileURLToPath(new URL('..', import.meta.url));

/** What the sign-in screen is made of. A star stands for the files of a folder, a slash at the end for its folders too. */
const belongs = [
  'src/main.tsx',
  'src/app/*',
  'src/app/video_layer/VideoRoom.tsx',
  'src/app/video_layer/webVideoLayer.ts',
  'src/platform/',
  'src/core/',
  'src/module_user/UserRouteConfig.tsx',
  'src/module_user/sign_in/',
  'src/base_business/doctor/contracts/',
  ...['explainReview', 'isWaitingConsultant'].map((file) => `src/base_business/doctor/profile/${file}.ts`),
  'src/base_business/doctor/tenant_check/',
  ...['operation', 'account', 'user_manager'].map((file) => `src/api_repository/${file}.ts`),
  ...['account', 'envelopes', 'profile', 'sign_in', 'storage'].map((file) => `src/api_repository/models/${file}.ts`),
  ...['agreements', 'bars', 'buttons', 'choices', 'dialogs', 'fields', 'html', 'lists', 'pictures', 'styles', 'texts', 'toast'].map(
    (folder) => `src/ui_kit/${folder}/`,
  ),
  ...['draw.ts', 'firstPictures.ts', 'pictureOf.ts', 'scenes/avatars/common_default_avatar.svg'].map((file) => `src/ui_kit/images/${file}`),
  ...['@capacitor', 'antd-mobile', 'lucide-static', 'mobx', 'mobx-react-lite', 'react', 'react-dom', 'scheduler', 'tslib'].map(
    (name) => `node_modules/${name}/`,
  ),
];

/**
 * Fails the build when the sign-in screen would wait for code or styles that it doesn't show: every feature that slips
 * in makes each start of the app slower.
 */
export function firstScreenOnly(): Plugin {
  return {
    name: 'first-screen-only',
    apply: 'build',
    generateBundle(_, bundle) {
      const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
      const entries = chunks.filter((chunk) => chunk.isEntry);
      // Other builds have entrances of their own, which bring more.
      if (entries.length !== 1 || entries[0]!.facadeModuleId !== `${root}index.html`) return;
      const strangers = modulesOf(entries[0]!, bundle).filter((id) => id.startsWith(root) && !belongs.some((place) => isIn(id, place)));
      if (strangers.length === 0) return;
      const ways = strangers
        .map((id) => wayTo(id, (module) => this.getModuleInfo(module)?.importers ?? []))
        // What another stranger brings along leaves with it.
        .filter(([, importer]) => !strangers.includes(importer!))
        .map((way) => `  ${way.map(shortName).join('\n    < ')}`);
      this.error(
        `The sign-in screen would wait for files that it doesn't need:\n${ways.join('\n')}\n` +
          'Each stands above the files that import it; for one below an index, look who uses its exports. Cut one of these imports: fetch the code when it is used, with `lazyPage`, ' +
          '`lazyComponent` or `await import(…)`, or move the part that the sign-in screen uses into a file of its own. A picture ' +
          'that it shows belongs in src/ui_kit/images/firstPictures.ts. Only what the sign-in screen really shows is added to the ' +
          'list in scripts/firstScreenOnly.ts.',
      );
    },
  };
}

function isIn(id: string, place: string): boolean {
  const path = id.slice(root.length).split('?')[0]!;
  if (place.endsWith('*')) return posix.dirname(path) === posix.dirname(place);
  return place.endsWith('/') ? path.startsWith(place) : path === place;
}
const shortName = (id: string) => id.replace(root, '');

/** The modules, styles too, of a chunk and of all that it imports at once. */
function modulesOf(entry: Rollup.OutputChunk, bundle: Rollup.OutputBundle): string[] {
  const names = new Set([entry.fileName]);
  for (const name of names) {
    const chunk = bundle[name];
    if (chunk?.type === 'chunk') for (const imported of chunk.imports) names.add(imported);
  }
  return [...names].flatMap((name) => {
    const chunk = bundle[name];
    if (chunk?.type !== 'chunk') return [];
    return Object.entries(chunk.modules)
      .filter(([id, { renderedLength }]) => renderedLength > 0 || id.endsWith('.css'))
      .map(([id]) => id);
  });
}

/** The shortest chain of imports from a module up to the app's start. */
function wayTo(id: string, importersOf: (id: string) => readonly string[]): string[] {
  const above = new Map<string, string | undefined>([[id, undefined]]);
  for (const module of above.keys()) {
    if (module === `${root}src/main.tsx`) {
      const way = [];
      for (let at: string | undefined = module; at; at = above.get(at)) way.unshift(at);
      return way;
    }
    for (const importer of importersOf(module)) if (!above.has(importer)) above.set(importer, module);
  }
  return [id];
}
