const { createHash } = require('node:crypto')
const { parse } = require('node:path')
const { wrapModule } = require('@expo/metro-config/build/serializer/fork/js')
const { divide } = require('./divide')

// Has Chromium compile all functions beside the main thread, and not each on it as it is first called.
const COMPILE_ALL = '//# allFunctionsCalledOnLoad\n'

/**
 * In builds for the browser an import() loads exactly what it needs beyond the start. The module `first` and what it
 * needs run in a script of their own, before the rest of the start.
 */
exports.withWebScripts = (config, first) => {
  const serialize = config.serializer.customSerializer
  config.serializer.customSerializer = async (entry, preModules, graph, options) => {
    const built = await serialize(entry, preModules, graph, options)
    const whole = built.artifacts?.find(({ metadata }) => metadata.modulePaths?.includes(entry))
    if (!whole?.metadata.requires.length) return built // on phones and with hot reload all is one script

    const idOf = (path) => options.createModuleId(path, { platform: 'web', environment: 'client' })
    const codeOf = (path) => `${wrapModule(graph.dependencies.get(path), { ...options, createModuleId: idOf }).src}\n`
    const uses = (path, isLate) =>
      [...graph.dependencies.get(path).dependencies.values()]
        .filter(({ absolutePath, data }) => absolutePath && !!data.data.asyncType === isLate)
        .map(({ absolutePath }) => absolutePath)
    const { ahead, start, scripts } = divide(first, entry, uses, codeOf)
    const codeOfAll = (modules) => [...modules].map(codeOf).join('')

    const late = {} // the names of the scripts that each late module needs
    const sources = {}
    scripts.forEach(({ users, code }, index) => {
      const name = users.length > 1 ? `${index}` : `${parse(users[0]).name}-${index}`
      for (const user of users) (late[idOf(user)] ??= []).push(name)
      sources[name] = code
    })
    const [runEntry] = whole.source.match(/(__r\(\d+\);\s*)+$/)
    sources.ahead = `${codeOfAll(ahead)}__r(${idOf(first)});`
    sources.start = `${codeOfAll(start)}${runEntry}`

    // All are named anew when one changes, or a start from the browser's cache would ask for some that are gone.
    const hash = createHash('md5').update(Object.values(sources).join('')).digest('hex')
    const folder = `_expo/static/js/web/${hash}`
    sources.start = `globalThis.lateScripts=${JSON.stringify({ folder: `/${folder}`, late })};${sources.start}`

    const isOurs = ({ type, metadata }) => type === 'js' && metadata.modulePaths.length // not the module system's own
    built.artifacts = built.artifacts.filter((artifact) => !isOurs(artifact))
    for (const [name, source] of Object.entries(sources))
      built.artifacts.push({
        type: 'js',
        filename: `${folder}/${name}.js`,
        originFilename: name,
        source: COMPILE_ALL + source,
        metadata: { isAsync: !['ahead', 'start'].includes(name), requires: [] },
      })
    return built
  }
  config.transformer.asyncRequireModulePath = require.resolve('./import')
  return config
}
