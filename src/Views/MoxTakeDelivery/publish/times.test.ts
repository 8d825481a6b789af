/*
 * Checks how slots are read from the picker, how a pick-up and a delivery may follow each other,
 * and what is left of old times when an errand is published again. The last part passes its own
 * now, so the outcome doesn't depend on the day of the run.
 */
import { ANY_TIME, canFollow, deliveryAgain, isInOrder, pickUpAgain, slotOf, type Slot } from './times'

/**
 * Splits at the space. '任意时间 ' needs its trailing one, so that the name is '' and not undefined.
 */
const slot = (text: string): Slot => {
  const [day, name] = text.split(' ')
  return { day, name, id: 3 }
}

test.each([
  ['2026年5月7日星期四', '08:00-10:00', { day: '2026-5-7', name: '08:00-10:00', id: 2 }],
  ['任意时间', '', ANY_TIME],
])('the picker says %s %s', (label, name, expected) => {
  expect(slotOf(label, name, [{ id: 2, set_name: '08:00-10:00' }])).toEqual(expected)
})

// A pick-up, a delivery, whether the picker takes this after that, and whether both can be published.
test.each([
  ['2026-12-9 08:00-10:00', '2026-12-9 10:00-12:00', true, true],
  ['2026-12-9 08:00-10:00', '2026-12-9 09:00-11:00', false, true],
  ['2026-12-9 08:00-10:00', '2026-12-9 08:00-09:00', false, false],
  ['2026-12-9 18:00-20:00', '2026-12-10 08:00-10:00', true, true],
  ['2026-12-10 08:00-10:00', '2026-12-9 18:00-20:00', false, false],
  ['2026-12-31 18:00-20:00', '2027-1-1 08:00-10:00', true, true],
  ['2026-12-9 08:00-10:00', '任意时间 ', true, true],
  ['2026-12-9 23:00-00:00', '2026-12-9 23:00-00:00', false, true],
])('picked up %s, brought %s', (from, to, isTaken, isPublished) => {
  const [pickUp, delivery] = [slot(from), slot(to)]
  // For 23:00-00:00 twice, the end counts as 24, later than 23, so canFollow says no; isInOrder
  // compares only the beginnings, which are equal.
  expect([canFollow(delivery, pickUp), isInOrder(pickUp, delivery)]).toEqual([isTaken, isPublished])
})

test('a pick-up needs a delivery, and neither is needed', () => {
  expect([isInOrder(slot('2026-12-9 08:00-10:00')), isInOrder()]).toEqual([false, true])
})

/**
 * At 10:30 the slot 10:00-12:00 has begun but not ended, so it stays.
 */
const now = new Date('2026-12-09T10:30')
test.each([
  ['2026-12-10', '08:00-10:00', 'stays'],
  ['2026-12-09', '10:00-12:00', 'stays'],
  ['2026-12-09', '23:00-00:00', 'stays'],
  ['2026-12-09', '08:00-10:00', 'is gone'],
  ['2026-12-08', '18:00-20:00', 'is gone'],
])('of an errand published again, %s %s %s', (day, name, fate) => {
  const expected = fate === 'stays' ? { day, name, id: 3 } : undefined
  expect([pickUpAgain(day, name, 3, now), deliveryAgain(day, name, 3, now)]).toEqual([expected, expected])
})

// deliveryAgain finds no number in these days and gives ANY_TIME; pickUpAgain has no such case and
// gives undefined.
test.each([undefined, '', 0, '任意时间'])('without a day (%s) it was for any time', (day) => {
  expect([pickUpAgain(day, '', 0, now), deliveryAgain(day, '', 0, now)]).toEqual([undefined, ANY_TIME])
})
