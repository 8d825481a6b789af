// Runs in the app, for every import(). No module may run before the shared script is there: it would stay broken.
const importModule = require('expo/internal/async-require-module')

module.exports = Object.assign((id, paths, name) => {
  const { sharedCode, __loadBundleAsync: load } = globalThis
  const own = paths?.[id] // none, if the module itself is shared
  if (!sharedCode || sharedCode.notFor.includes(own)) return importModule(id, paths, name)
  return Promise.all([load(sharedCode.path), own && load(own)]).then(() => importModule(id, paths, name))
}, importModule)
