/*
 * Pins the kinds that `kindsFor` offers, their order included: an owner's list differs from a
 * user's only at status 2, and codes may come as strings.
 */
import { kindsFor } from './codes'

test.each([
  ['a user', 1, 0, [4, 2]],
  ['a user, whatever their review', 1, 2, [4, 2]],
  ['the owner of an approved car', '2', '2', [1, 4, 2]],
  ['the owner of an approved lorry', 3, 2, [4, 2, 3]],
  ['the owner of a car in review', 2, 1, [4, 2]],
  ['the owner of a refused lorry', 3, 3, [4, 2]],
  ['somebody of whom the server tells nothing', undefined, undefined, [4, 2]],
])('%s may post the kinds that are theirs', (_, user_identity, examine_status, kinds) =>
  expect(kindsFor({ user_identity, examine_status })).toEqual(kinds),
)
