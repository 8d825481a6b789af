const { existsSync, readdirSync } = require('node:fs')
const { defineConfig } = require('eslint/config')

// From top to bottom: a folder uses those before it and knows nothing of those after it.
const house = [
  'config',
  'i18n',
  'platform',
  'utils',
  'styles',
  'store',
  'router',
  'api',
  'hooks',
  'components',
  'Views',
  'app',
]
const foldersIn = (path) =>
  readdirSync(path, { withFileTypes: true }).flatMap((entry) => (entry.isDirectory() ? entry.name : []))
const lines = foldersIn('src/Views')
const down = [
  { target: 'src', from: 'server' },
  ...house.map((folder, i) => ({ target: `src/${folder}`, from: house.slice(i + 1).map((below) => `src/${below}`) })),
]
const across = lines.map((line) => ({
  target: `src/Views/${line}`,
  from: 'src/Views',
  except: [`./${line}`, ...lines.map((other) => `./${other}/index.ts`)],
}))
// The components within a line's folder are for that folder alone.
const within = lines.flatMap((line) => {
  const folders = foldersIn(`src/Views/${line}`).map((name) => `src/Views/${line}/${name}`)
  return folders
    .filter((folder) => existsSync(`${folder}/components`))
    .map((folder) => ({
      target: folders.filter((other) => other !== folder),
      from: `${folder}/components`,
      message: `What several folders use lies in src/Views/${line}/components.`,
    }))
})
const texts = { name: 'react-native', importNames: ['Text'], message: 'Take that of components/basics/Text.' }
const dialogs = {
  name: 'react-native',
  importNames: ['Alert', 'Modal'],
  message: 'Take alert() or components/dialogs/Overlay.',
}
const pictures = {
  name: 'react-native',
  importNames: ['Image', 'ImageBackground'],
  message: 'Take components/media/Picture: the toolkit’s is slow in browsers.',
}
// On a phone with larger texts a text's own measures grow with them, and the boxes stay.
const measures = [
  {
    selector: "Property[key.name='lineHeight'] > CallExpression[callee.name=/^S[WH]$/]",
    message: 'Take lineOf or ST.',
  },
  { selector: "Property[key.name!=/^(fontSize|lineHeight)$/] > CallExpression[callee.name='ST']", message: 'Take SW.' },
]
const spreads = ['Object', 'Array'].map((kind) => ({
  selector: `${kind}Expression > SpreadElement > ${kind}Expression`,
  message: 'Write its entries out.',
}))
const presses = { name: 'react-native', importNames: ['Pressable'], message: 'Take that of platform/Pressable.' }

module.exports = defineConfig([
  require('eslint-config-expo/flat'),
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: { parserOptions: { project: ['tsconfig.json', 'tsconfig.browser.json'] } },
    plugins: {
      own: {
        rules: {
          'operation-fields': require('./scripts/operationFields'),
          'imports-from-src': require('./scripts/importsFromSrc'),
        },
      },
    },
    rules: {
      'own/operation-fields': 'error',
      'own/imports-from-src': 'error',
      // The compiler checks imports. These read every module once more, a fifth of the time.
      'import/export': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/no-unresolved': 'off',
      'import/no-restricted-paths': ['error', { zones: [...down, ...across, ...within] }],
      'no-restricted-imports': ['error', { paths: [texts, dialogs, pictures, presses] }],
      'no-restricted-syntax': ['error', ...measures, ...spreads],
      'import/no-mutable-exports': 'error', // metro.config.js counts on it
      // The browser's own, which a forgotten import would take for ours.
      'no-restricted-globals': ['error', 'alert', 'close', 'confirm', 'name', 'open', 'screen'],
      '@typescript-eslint/no-floating-promises': [
        'error',
        { allowForKnownSafeCalls: [{ from: 'package', package: 'node:test', name: 'test' }] },
      ],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'always' }],
      'react-hooks/immutability': 'off', // some records are changed in place on purpose
      'react-hooks/exhaustive-deps': ['warn', { additionalHooks: '^(useLoad|useRows|usePagedList)$' }],
    },
  },
  // A line's table may name a screen that lies with another line: it only loads it.
  { files: ['src/Views/*/routes.ts'], rules: { 'import/no-restricted-paths': ['error', { zones: down }] } },
  {
    files: [
      'src/platform/{Image,Pressable,Text}/*',
      'src/app/{PrivacyGate,Restart}.tsx', // the icon comes with the app
      'src/utils/*', // read a picture's size
    ],
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    files: ['src/components/*.{ts,tsx}'],
    rules: {
      'no-restricted-syntax': ['error', { selector: 'Program', message: 'Put it into the folder of its kind.' }],
    },
  },
  // Hooks hand over what their caller gives them.
  { files: ['src/hooks/*'], rules: { 'react-hooks/exhaustive-deps': ['warn', {}] } },
  { files: ['jest.setup.ts'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  { ignores: ['dist*/*', 'android/*', 'ios/*'] },
])
