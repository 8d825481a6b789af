import { formBody } from '@/api/client/form'
import { CarpoolKind } from '@/utils/numberings'
import { EMPTY, fieldsOf } from './rows'

const { seats, ride, lorry, load } = CarpoolKind
const stop = { province_name: '澄江省', city_name: '', region_name: '', address_info: '南站' }
const form = { ...EMPTY, phone: '13800002057', people_num: '3', max_load: 2, goods_long: '1.2' }

/** The body; of a stop only its last field. */
const sent = (type: number, pass_by_address = [stop]) => {
  const body = new URLSearchParams(formBody(fieldsOf(type, { ...form, pass_by_address })))
  return Object.fromEntries([...body].map(([name, value]) => [name.replace(/\[0\]\[\w+\]/, ''), value]))
}

const all = { phone: '13800002057', start_time: '', departure_address: '', destination_address: '', remarks: '' }
const goods = { goods_classify_id: '', goods_long: '1.2', goods_width: '', goods_height: '', goods_weight: '0' }

test.each([
  [seats, { people_num: '3', pass_by_address: '南站' }],
  [ride, { people_num: '3' }],
  [lorry, { max_load: '2', pass_by_address: '南站' }],
  [load, goods],
])('a post of kind %i sends what its form shows, and nothing else', (type, own) => {
  expect(sent(type)).toEqual({ ...all, type: String(type), ...own })
})

test('without stops there is no word of them', () => {
  expect(sent(seats, [])).not.toHaveProperty('pass_by_address')
})
