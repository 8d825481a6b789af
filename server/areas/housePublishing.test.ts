/** @jest-environment node */
import { CommonApi } from '@/api/CommonApi'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseApi } from '@/api/HouseApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { HousePublishApi } from '@/api/HousePublishApi'
import { HouseListKind } from '@/utils/numberings'
import { controls } from '../controls'
import type { Role } from '../region/users'
import { ask } from './ask'
import './houseDetails'
import './houseLists'
import './housePublishing'
import './notices'

type Row = Record<string, unknown>
type Operation = { path: string }

/**
 * Sends page and limit with each request, whether or not the operation pages, so that lists come
 * whole. Fields given by a test win over these two.
 */
const call = (role: Role, operation: Operation, fields: object) =>
  ask(role, operation, { page: '1', limit: '500', ...fields }) as Row
const idsIn = (role: Role, operation: Operation, fields: object) =>
  (call(role, operation, fields).list as Row[]).map(({ id }) => id)
/**
 * Goes through the same requests that a person at the controls would make. It is asynchronous,
 * unlike call, so a test must await it before looking at the lists.
 */
const control = (name: string, order: object) =>
  controls.request(`/${name}`, { method: 'POST', body: JSON.stringify(order) })
/**
 * Gives no id and so answers for each listing that waits, including any left waiting by an earlier
 * test.
 */
const review = (answer: string) => control('reviewHouse', { answer })

/**
 * The forms are built up in layers: what all have, the media, what homes tell but a transfer names
 * otherwise, and what only flats have. Values are strings, as a form sends them.
 */
const every = { title: '带一个会漏水的花盆', street_id: '5', phone: '13800000000', sex: '2', is_private: '2' }
const media = { covers: 'cover', video: 'video', video_pic: 'still', label_ids: '6,20' }
const told = { residential_quarters: '长风路168号', area: '88', user_name: '方女士', desc: '花盆不带走', pic: 'a,b' }
const home = { ...every, ...media, ...told, total_layer: '8' }
const flat = { ...home, floor_id: '5', house_type: '2,1,1', renovation_id: '3', type_id: '3', orientation_id: '2' }

/**
 * The price is in whole yuan, as the form takes it.
 */
const sale = { ...flat, property_right_id: '2', architectural_age_id: '9', price: '455000' }
const rental = { ...flat, lessee_way_id: '2', house_rent: '900', pay_way: '2,3', house_configure_id: '1,4' }
const commercial = {
  ...home,
  floor: '5',
  publish_type: '1',
  house_type_id: '3',
  nature_id: '2',
  house_status: '1',
  lease_term: '2',
  pay_way: '1,2',
  price: '0',
}
/**
 * Doesn't use the shared texts, because a transfer sends the contact, description, pictures and
 * facilities under names of its own. GIVEN_BACK maps those that come back under another one.
 */
const transfer = {
  ...every,
  ...media,
  floor_id: '3',
  total_layer: '5',
  house_position: '长风路170号',
  lng: '112.8',
  lat: '30.2',
  industry_id: '2',
  house_type: '3',
  lease_term: '12',
  fee_lease_term: '0',
  pay_way: '1,2',
  guest_flow: '300',
  house_area: '40',
  house_rent: '2000',
  transfer_money: '35000',
  linkman: '方女士',
  banner_pic: 'a,b',
  house_desc: '花盆不带走',
  dispose_ids: '17',
}

/** What the form calls otherwise when it gets it back. */
const GIVEN_BACK = new Map([
  ['user_name', 'username'],
  ['banner_pic', 'pic'],
  ['house_desc', 'desc'],
  ['dispose_ids', 'house_configure_id'],
])

const { secondHouseList, leaseHouseList, businessHouseList, businessTransferList } = HouseApi
const { addSecondHouse, addLeaseHouse, addBusinessHouse, addBusinessTransfer } = HousePublishApi

// Whoever works for an agency has no fee to pay.
test.each<[string, Operation, Row, string, Operation, object]>([
  ['second-hand home', addSecondHouse, sale, '1', secondHouseList, { price_id: '3', more: { orientation_id: '2' } }],
  ['rental', addLeaseHouse, rental, '2', leaseHouseList, { house_type: '2,1,1', more: { is_has_video: '1' } }],
  ['shop', addBusinessHouse, { ...commercial, type: '1' }, '3', businessHouseList, { type: '1', house_type_id: '3' }],
  ['business', addBusinessTransfer, transfer, '4', businessTransferList, { industry_id: '2', street_id: '5' }],
])(
  'a %s is found once it is approved, and comes back to its form as it was',
  async (_, add, form, type, list, filters) => {
    // Leaves out one required field at a time. These attempts must throw before anything is
    // stored, with a message that starts by asking for the field.
    for (const field of ['title', 'phone', 'street_id'])
      expect(() => call('estateAgent', add, { ...form, [field]: '' })).toThrow(/^请/)
    const { house_id: id } = call('estateAgent', add, form)
    // Asks the public list anew at each call, as another user, with filters that match the values
    // in the form.
    const isFound = () => idsIn('buyer', list, filters).includes(id)

    // A new home waits for review, and the list has only what is on offer.
    expect(isFound()).toBe(false)
    await review('approved')
    expect(isFound()).toBe(true)

    // Read back as the agent, since the edit form is open only to those whose home it is.
    const stored = call('estateAgent', HouseAgencyApi.getEditMyHouseInfo, { id, type })
    // Only type is skipped, being undefined here. A '0' is a non-empty string and is compared too,
    // so a price of 0 has to survive the round trip. Stored numbers are turned into text first,
    // and the field is part of the pair so that a failure names it.
    for (const [field, value] of Object.entries({ ...form, type: undefined }))
      if (value) expect([field, String(stored[GIVEN_BACK.get(field) ?? field])]).toEqual([field, value])

    // To somebody else the home simply doesn't exist: the lookup goes through the user's own
    // listings.
    expect(() => call('buyer', HouseAgencyApi.editMyHouse, { ...form, id, type })).toThrow('不存在')
    // Even an unchanged form sends the home back to review, which takes it off the list until it
    // is answered.
    call('estateAgent', HouseAgencyApi.editMyHouse, { ...form, id, type })
    expect(isFound()).toBe(false)
    await review('refused')
    // The refusal must also reach the agent, as the first message in their list.
    const [notice] = call('estateAgent', CommonApi.getSystemMessageList, {}).list as Row[]
    expect(notice).toMatchObject({ jump_id: 218, user_type: 2 })
  },
)

const { editMyHouse, userPublishHouseList, freeRefreshHouse, buyRefreshHouse } = HouseAgencyApi
const { buyPublishHouseNum, delHouse } = HouseOptionApi
/**
 * With this way to pay, the notice arrives within the call itself, so the tests can look at the
 * result in the next line.
 */
const BALANCE = { pay_type: '3' }

test('past the first one a home waits for its fee, however often it is sent', async () => {
  const buyer = (operation: Operation, fields: object) => call('buyer', operation, fields)
  // The buyer's first home is free and goes straight to review, which is status 2.
  expect(buyer(addLeaseHouse, rental)).toMatchObject({ status: 2 })
  // The second has to be paid for: status 1, with the 990 cents of the fee written as yuan.
  const due = buyer(addLeaseHouse, rental)
  expect(due).toMatchObject({ status: 1, price: '9.90' })
  const id = due.house_id
  // Sending the form again changes the same home and asks for the same fee. The equal answers,
  // house_id included, show that no further home was made.
  expect(buyer(editMyHouse, { ...rental, id, type: '2' })).toEqual(due)

  const isFound = () => idsIn('courier', leaseHouseList, {}).includes(id)
  // An unpaid home isn't among those that wait for review, so this approval passes it by.
  await review('approved')
  expect(isFound()).toBe(false)
  const putUp = () => buyer(delHouse, { id, type: '2', status: '1' })
  expect(putUp).toThrow('支付')
  const pay = { house_id: id, type: '2', publish_type: '3', ...BALANCE }
  // The first payment is taken (1). The second finds nothing due any more (2) and takes nothing.
  expect([1, 2].map(() => buyer(buyPublishHouseNum, pay).is_charge)).toEqual([1, 2])
  // Allowed once the fee has arrived, though the home still needs its review before others can
  // find it.
  putUp()
  expect(isFound()).toBe(false)
  await review('approved')
  expect(isFound()).toBe(true)
  // The free one and the paid one, with none added by the repeated sending.
  expect(idsIn('buyer', userPublishHouseList, { type: '2' })).toHaveLength(2)
})

test('a home leaves the lists when it is taken down, and comes back for a fee', () => {
  const [id, type] = [3015, '1']
  const landlord = (operation: Operation, fields: object) => call('landlord', operation, { type, ...fields })
  const isFound = () => idsIn('buyer', secondHouseList, {}).includes(id)
  // Status '1' puts a home up and '2' takes it down.
  const putBack = () => landlord(delHouse, { id, status: '1' })

  landlord(delHouse, { id, status: '2' })
  expect(isFound()).toBe(false)
  // Taking it down gives up its place, and a landlord outside any agency pays to have it back.
  expect(putBack).toThrow('支付')
  landlord(buyPublishHouseNum, { house_id: id, publish_type: '3', ...BALANCE })
  putBack()
  // No review is needed in between, because the home was already approved and hasn't been changed.
  expect(isFound()).toBe(true)
  // A home that the platform took down can't be bought back. The refusal comes before any charge.
  expect(() => landlord(buyPublishHouseNum, { house_id: 3117, type: '2', publish_type: '3', ...BALANCE })).toThrow(
    '联系平台',
  )
})

test('a refresh brings a home to the top: agents have some for nothing, others pay', async () => {
  const first = () => idsIn('courier', secondHouseList, {})[1] // after the one that has bought its place
  // Home 3015 is the landlord's own, and a paid refresh needs no free ones left.
  call('landlord', buyRefreshHouse, { house_id: 3015, type: '1', ...BALANCE })
  expect(first()).toBe(3015)
  // Returns a function, because toThrow has to make the call itself.
  const refresh = (role: Role) => () => call(role, freeRefreshHouse, { house_id: 3009, type: '1' })
  expect(refresh('landlord')).toThrow('不存在')
  // Leaves exactly one free refresh, so the first call below must work and the second must be
  // refused.
  await control('freeRefreshes', { left: 1 })
  refresh('estateAgent')()
  expect(first()).toBe(3009)
  expect(refresh('estateAgent')).toThrow('用完')
})

test('a wanted post is reviewed before it is found, and again when it looks for something else', async () => {
  const { userRankBuyList, userRankBuyInfo, editUserRankBuy, delUserRankBuy } = HouseAgencyApi
  const post = {
    title: '离学校近的',
    residential_quarters: '青禾雅苑',
    linkman: '周老师',
    sex: '2',
    phone: '13800000000',
  }
  // One post in two versions, to rent and to buy. They differ in the field for the amount: a rent
  // in one, an area in the other.
  const toRent = { ...post, requirement: '要安静', publish_type: '1', house_rent: '0' }
  const toBuy = { ...post, requirement: '要安静', publish_type: '2', house_area: '90' }
  const { house_id: id } = call('buyer', HousePublishApi.addSeekRentBuyHouse, toRent)
  // Asks as the courier, so it sees what the public sees and not the buyer's own list.
  const isFound = (publish_type: string) => idsIn('courier', HouseApi.rentBuyList, { publish_type }).includes(id)

  expect(isFound('1')).toBe(false)
  await review('approved')
  expect(isFound('1')).toBe(true)
  // Turns the post to rent into one to buy, which must put it back into review.
  call('buyer', editUserRankBuy, { ...toBuy, id })
  // The owner can read the post while it waits. The sex that was sent as '2' comes back as a
  // number.
  expect(call('buyer', userRankBuyInfo, { id })).toMatchObject({ ...post, sex: 2, house_area: 90 })
  await review('refused')
  expect(isFound('2')).toBe(false)
  // A refused post is gone from the public list but stays in the owner's, marked with 3.
  expect(call('buyer', userRankBuyList, { publish_type: '2' }).list).toMatchObject([{ id, examine_status: 3 }])
  call('buyer', delUserRankBuy, { id })
  expect(idsIn('buyer', userRankBuyList, { publish_type: '2' })).toEqual([])

  // The next one costs something, until somebody has seen it.
  const { house_id } = call('buyer', HousePublishApi.addSeekRentBuyHouse, toRent)
  // The deleted post still counts as the buyer's first, as deleting only marks it, so this one
  // isn't free. The unpaid fee is charged although publish_type isn't the '3' used for putting
  // back.
  call('buyer', buyPublishHouseNum, { house_id, type: HouseListKind.houseWanted, publish_type: '1', ...BALANCE })
  // Nobody approved it, so it was never on offer and the fee goes back.
  expect(call('buyer', delUserRankBuy, { id: house_id })).toEqual({ msg: '删除成功（9.90元将原路退回）' })
})
