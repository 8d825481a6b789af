// Runs in the app, for every import(). No module may run before all its scripts are there: it would stay broken.
module.exports = async (id, paths) => {
  const { lateScripts, __loadBundleAsync: load } = globalThis
  const own = paths?.[id] // with hot reload
  const late = lateScripts?.late[id]?.map((name) => `${lateScripts.folder}/${name}.js`)
  late?.forEach(hurry)
  await Promise.all((late ?? (own ? [own] : [])).map(load))
  return require.importAll(id)
}

const hurried = new Set()

/** Or on a slow line a new screen waits for all the pictures of those below it. */
function hurry(href) {
  if (hurried.has(href)) return
  hurried.add(href)
  const hint = { rel: 'preload', as: 'script', fetchPriority: 'high', href }
  document.head.append(Object.assign(document.createElement('link'), hint))
}
