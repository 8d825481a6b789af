import { stampOf } from './stampOf'

test.each([
  ['usable', 1, 1, undefined],
  ['used meanwhile, under the first tab', '2', 1, '/moxBenefits/used.png'],
  ['still told as usable, under the last tab', 1, 3, '/moxBenefits/overdue.png'],
  ['used, but past its time', 2, 3, '/moxBenefits/overdue.png'],
  ['not held yet, without tabs', 0, undefined, undefined],
  ['expired, without tabs', 3, undefined, '/moxBenefits/overdue.png'],
])('the stamp of a ticket: %s', (_, status, tab, stamp) => expect(stampOf(status, tab)).toBe(stamp))
