/** @jest-environment node */
import { DeliverOrderApi as Api } from '@/api/DeliverOrderApi'
import { setClock } from '../clock'
import './errandWork'
import { ask } from './ask'

// A Wednesday.
beforeAll(() => setClock(Date.parse('2027-01-06T23:30+08:00')))

interface Page {
  list: { order_id: number; create_time: string; distance: string; freight_fee: string }[]
  count: number
}
/**
 * One page wide enough to compare whole lists, as long as they have no more than 100 rows.
 */
const all = { page: 1, limit: 100 }

/**
 * Brings both units of the cards to metres: "1.2km" gives 1200, "850m" gives 850. Without it, 850m
 * would sort after 1.2km.
 */
const metres = (text: string) => parseFloat(text) * (text.endsWith('km') ? 1000 : 1)
const lake = { lng: '112.92007', lat: '30.24233' }

// Each valueOf turns a card into a number that must rise down the list. For the dearest first, the
// fee is negated.
test.each<[string, string, (row: Page['list'][0]) => number]>([
  ['the nearest', '2', ({ distance }) => metres(distance)],
  ['the cheapest', '3', ({ freight_fee }) => Number(freight_fee)],
  ['the dearest', '4', ({ freight_fee }) => -Number(freight_fee)],
])('%s come first, as their cards tell it', (_, sort, valueOf) => {
  const { list } = ask('courier', Api.cargoManTaskList, { ...all, ...lake, type: '2', sort }) as Page
  const values = list.map(valueOf)
  // An empty or very short list would be in order by chance.
  expect(values.length).toBeGreaterThan(10)
  expect(values).toEqual(values.toSorted((a, b) => a - b))
})

test.each<[string, string, string[] | undefined, string, string]>([
  ['this week', '2', undefined, '2027-01-04', '2027-01-06'],
  ['this month', '3', undefined, '2027-01-01', '2027-01-06'],
  ['chosen days', '4', ['2026-11-15', '2026-12-18'], '2026-11-15', '2026-12-18'],
])('the orders of %s', (_, sort, time, first, last) => {
  const listOf = (fields: object) =>
    (ask('courier', Api.cargoManOrderList, { ...all, type: '2', ...fields }) as Page).list
  const isWithin = ({ create_time }: { create_time: string }) =>
    first <= create_time.slice(0, 10) && create_time.slice(0, 10) <= last
  // The expected rows are the unlimited list, filtered here by the day on each card, both ends
  // included. Since Wednesday is the 6th, the week begins on Monday the 4th.
  const found = listOf({ sort, time })
  expect(found.length).toBeGreaterThan(0)
  expect(found).toEqual(listOf({ sort: '0' }).filter(isWithin))
})
