/*
 * Checks how a press changes the chosen industries, both with the whole tree and with one that a
 * search has narrowed. Chosen nodes are built anew from ids, so matching has to go by id and not
 * by object.
 */
import { toggled } from './industries'

const node = (specialty_id: number | string, children: object[] = []) =>
  ({ specialty_id, specialty_name: `${specialty_id}`, children }) as never
const industries = (...ids: (number | string)[]) => ids.map((id) => node(id)) as never[]

const whole = [node('A', industries(1, 2, 3)), node('B', industries(4, 5))] as never[]
const found = [node('B', industries(4))] as never[]

test.each([
  ['the tree orders what is chosen, not the presses', whole, [4], 2, [2, 4]],
  ['a second press takes it back, whether ids are numbers or texts', whole, ['4', '2'], 2, [4]],
  ['what a search has left out stays', found, [5, 1], 4, [5, 1, 4]],
  ['it also stays when another is taken back', found, [5, 4, 1], 4, [5, 1]],
])('%s', (_, tree, chosen, pressed, then) => {
  // Ids are compared as numbers, since some cases choose them as texts: "4" and "2" with 2 pressed
  // leave "4", which counts as 4.
  const now = toggled(industries(...chosen), node(pressed), tree)
  expect(now.map(({ specialty_id }) => Number(specialty_id))).toEqual(then)
})
