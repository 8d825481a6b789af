const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// The settings are written into the code, so what was built with others must not come from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

module.exports = config
