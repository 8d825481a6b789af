const { getDefaultConfig } = require('expo/metro-config')
const { withWebScripts } = require('./plugins/webScripts')

// Marked experimental: the app also works without them. Builds leave out the code that nobody uses.
process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH ??= '1'
process.env.EXPO_UNSTABLE_TREE_SHAKING ??= '1'
// What a module exports doesn't change once it has run (lint sees to it): telling so takes a tenth less code.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= '0'

const config = getDefaultConfig(__dirname)

// What reads codes in browsers.
config.resolver.assetExts.push('wasm')

// A module runs when something of it is first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

// Chinese stays as it is: escaped, it takes twice the bytes. The page declares UTF-8, which holds for its scripts too.
config.transformer.minifierConfig.output.ascii_only = false

// The settings are written into the code, so what was built with others must not come from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

module.exports = withWebScripts(config, `${__dirname}/src/app/ahead.ts`)
