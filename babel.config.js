// Applies Expo's preset, and rewrites dynamic `import()` only under tests.
module.exports = {
  presets: ['babel-preset-expo'],
  env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
}
