import { readdirSync } from 'node:fs';
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** From the ground up: what stands lower knows nothing of what stands above it. */
const layers = ['platform', 'core', 'api_repository', 'ui_kit', 'base_business'];
const modules = ['module_user', 'module_doctor_main', 'module_chat', 'module_patient', 'module_doctor_helper', 'module_personal_center'];

/** The folders of a module: each is a subject of its own. */
const subjectsOf = (module) =>
  readdirSync(new URL(`src/${module}`, import.meta.url), { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => name);

/** Types may be named from anywhere: they leave no trace in the running app. */
const mayNotImport = (folder, forbidden) => ({
  files: [`src/${folder}/**`],
  rules: {
    '@typescript-eslint/no-restricted-imports': [
      'error',
      {
        patterns: [
          {
            group: forbidden.flatMap((name) => [`@/${name}`, `@/${name}/**`, `**/../${name}/**`]),
            allowTypeImports: true,
            message: `${folder} stands below or beside this; open pages by route name instead.`,
          },
        ],
      },
    ],
  },
});

export default tseslint.config(
  { ignores: ['dist', 'android', 'ios', 'node_modules', '.cache', 'test-results'] },
  ...tseslint.configs.recommendedTypeChecked,
  reactHooks.configs.flat['recommended-latest'],
  {
    languageOptions: {
      parserOptions: { projectService: { allowDefaultProject: ['*.js', 'scripts/*.mjs'] }, tsconfigRootDir: import.meta.dirname },
    },
    rules: {
      'no-console': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { varsIgnorePattern: '^_' }],
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: { attributes: false } }],
    },
  },
  ...layers.map((layer, index) => mayNotImport(layer, [...layers.slice(index + 1), ...modules, 'app'])),
  ...modules.map((module) => mayNotImport(module, [...modules.filter((other) => other !== module), 'app'])),
  // What two subjects need stands below them, in base_business.
  ...['module_doctor_main', 'module_patient', 'module_doctor_helper', 'module_personal_center'].flatMap((module) =>
    subjectsOf(module).map((subject) =>
      mayNotImport(`${module}/${subject}`, [
        ...modules.filter((other) => other !== module),
        'app',
        ...subjectsOf(module).filter((other) => other !== subject).flatMap((other) => [`${module}/${other}`, other]),
      ]),
    ),
  ),
  { files: ['hospital/**', 'bench/**', 'scripts/**'], rules: { 'no-console': 'off' } },
  // Fixtures are handed on by a function that is called `use`.
  { files: ['test/**'], rules: { 'react-hooks/rules-of-hooks': 'off' } },
  { files: ['*.js', 'scripts/**'], ...tseslint.configs.disableTypeChecked },
);
