/**
 * The tests run against the platform layer's browser adapters: they are real, small, and a test can script
 * them. Everything else resolves as it does on a phone.
 */
module.exports = {
  preset: 'jest-expo',
  setupFiles: ['<rootDir>/sandbox/realFetch.ts'],
  testMatch: ['<rootDir>/(src|packages|services|sandbox)/**/*.test.(ts|tsx)'],
  moduleNameMapper: {
    '^@/platform/([^/]+)$': '<rootDir>/src/platform/$1/index.ts',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@zelto/backend-constants$': '<rootDir>/packages/backend-constants/src/index.ts',
  },
};
