// Runs in the app, for every import(). No module may run before all its scripts are there: it would stay broken.
module.exports = async (id, paths) => {
  const { lateScripts, __loadBundleAsync: load } = globalThis
  const own = paths?.[id] // with hot reload
  const scripts = lateScripts?.late[id]?.map((name) => `${lateScripts.folder}/${name}.js`) ?? (own ? [own] : [])
  await Promise.all(scripts.map(load))
  return require.importAll(id)
}
