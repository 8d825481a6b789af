/* global test, expect */
const { divide } = require('./divide')

/** Of each module what it needs, and after "|" what it loads late. The code of a capital letter is long. */
const graph = {
  entry: 'home ahead | Shop News',
  ahead: 'store',
  home: 'store',
  store: '',
  Shop: 'home Cards badge | Pay',
  News: 'Cards badge',
  Pay: 'badge',
  Cards: 'badge',
  badge: '',
}
const uses = (module, isLate) => (graph[module].split('|')[isLate ? 1 : 0] ?? '').split(' ').filter(Boolean)
const codeOf = (module) => (/^[A-Z]/.test(module) ? module.padEnd(5000, '.') : module)

test('an import() gets what it needs beyond the start: long shared code once, short code in each script', () => {
  const { ahead, start, scripts } = divide('ahead', 'entry', uses, codeOf)
  expect([[...ahead], [...start]]).toEqual([
    ['ahead', 'store'],
    ['entry', 'home'],
  ])
  expect(scripts.map(({ users, code }) => [users.join(), code.replaceAll('.', '')])).toEqual([
    ['Shop', 'Shopbadge'],
    ['Shop,News', 'Cards'],
    ['Pay', 'Paybadge'],
    ['News', 'Newsbadge'],
  ])
})
