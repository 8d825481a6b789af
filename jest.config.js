const { transformIgnorePatterns } = require('jest-expo/jest-preset')

module.exports = {
  preset: 'jest-expo',
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  maxWorkers: 3, // with a cold cache each translates for itself what all of them load
  workerIdleMemoryLimit: '600MB', // one that has grown larger takes longer to end than Jest waits, which then complains
  testTimeout: 60_000, // with a cold cache a test also waits for the modules that it loads to be translated
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/tests/'],
  // @noble comes only as modules, which Jest must translate.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', '(?!(@noble|')),
}
