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
const lines = existsSync('src/Views') ? readdirSync('src/Views') : []
const zones = [
  { target: 'src', from: 'server' },
  ...house.map((folder, i) => ({ target: `src/${folder}`, from: house.slice(i + 1).map((below) => `src/${below}`) })),
  ...lines.map((line) => ({
    target: `src/Views/${line}`,
    from: 'src/Views',
    except: [`./${line}`, ...lines.map((other) => `./${other}/index.ts`)],
  })),
]

module.exports = defineConfig([
  require('eslint-config-expo/flat'),
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: { parserOptions: { project: ['tsconfig.json', 'tsconfig.browser.json'] } },
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      '@typescript-eslint/no-floating-promises': [
        'error',
        { allowForKnownSafeCalls: [{ from: 'package', package: 'node:test', name: 'test' }] },
      ],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'always' }],
      'react-hooks/immutability': 'off', // some records are changed in place on purpose
    },
  },
  { files: ['jest.setup.ts'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  { ignores: ['dist/*', 'android/*', 'ios/*'] },
])
