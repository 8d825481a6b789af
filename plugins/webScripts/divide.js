const SMALL = 5000

/**
 * What `first` needs, what else the start needs, and the scripts of the rest. Late modules with the same users, which are
 * the import()s that need them, form one script. A small one is copied to each of its users: the app keeps the first copy
 * that comes.
 */
exports.divide = (first, entry, uses, codeOf) => {
  /** The module and what it needs, without what is `known`. */
  const reach = (module, known, found = new Set()) => {
    if (known.has(module) || found.has(module)) return found
    found.add(module)
    for (const needed of uses(module, false)) reach(needed, known, found)
    return found
  }
  const ahead = reach(first, new Set())
  const start = reach(entry, ahead)
  const atStart = new Set([...ahead, ...start])

  const needs = new Map()
  const follow = (modules) => {
    for (const module of modules)
      for (const late of uses(module, true)) {
        if (atStart.has(late) || needs.has(late)) continue
        needs.set(late, reach(late, atStart))
        follow(needs.get(late))
      }
  }
  follow(atStart)

  const usersOf = new Map()
  for (const [user, modules] of needs)
    for (const module of modules) usersOf.set(module, [...(usersOf.get(module) ?? []), user])

  const scripts = new Map()
  const add = (users, code) => {
    const key = users.join()
    scripts.set(key, { users, code: (scripts.get(key)?.code ?? '') + code })
  }
  for (const [module, users] of usersOf) add(users, codeOf(module))
  for (const [key, { users, code }] of [...scripts])
    if (users.length > 1 && code.length < SMALL) {
      scripts.delete(key)
      for (const user of users) add([user], code)
    }
  return { ahead, start, scripts: [...scripts.values()] }
}
