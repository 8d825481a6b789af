// What two screens share goes into one script, which the page would load at its start and which grows with every
// screen. Here it comes with the first screen that needs it.

exports.withLateSharedCode = (config) => {
  const serialize = config.serializer.customSerializer
  config.serializer.customSerializer = async (entry, preModules, graph, options) => {
    const built = await serialize(entry, preModules, graph, options)
    const scripts = built.artifacts?.filter(({ type }) => type === 'js') ?? []
    const shared = scripts.find(({ filename }) => filename.includes('/__common-'))
    if (!shared) return built // on phones and with hot reload

    const sharedModules = new Set(shared.metadata.modulePaths)
    const usesShared = (module) =>
      [...graph.dependencies.get(module).dependencies.values()].some((used) => sharedModules.has(used.absolutePath))
    const notFor = scripts
      .filter(({ metadata }) => metadata.isAsync && !metadata.modulePaths.some(usesShared))
      .map(({ filename }) => `/${filename}`)
    shared.metadata.isAsync = true

    const start = scripts.find(({ metadata }) => metadata.modulePaths.includes(entry))
    start.source = `globalThis.sharedCode=${JSON.stringify({ path: `/${shared.filename}`, notFor })};${start.source}`
    // Its name changes with that of the shared script, or a cached start would ask for a file that is gone.
    start.filename = start.filename.replace(/\.js$/, shared.filename.slice(shared.filename.lastIndexOf('-')))
    return built
  }
  config.transformer.asyncRequireModulePath = require.resolve('./import')
  return config
}
