import { HouseListKind } from '@/utils/numberings'
import { empty, fieldsOf, formOf, type ListingKind } from './listings'

const { secondHandHome, rental, commercial, transfer } = HouseListKind

const every = {
  title: '河景',
  street_id: '7',
  total_layer: '33',
  sex: '2',
  phone: '139',
  vr_src: '',
  is_private: '2',
  covers: '/1.png',
  video: '/1.mp4',
  video_pic: '/2.png',
  label_ids: '4,2',
}
const texts = { residential_quarters: '滨河路', area: '88', desc: '安静' }
const home = {
  ...every,
  ...texts,
  floor_id: '0',
  renovation_id: '1',
  type_id: '2',
  orientation_id: '3',
  property_right_id: '4',
  price: '90',
  house_type: '3,0,1',
}

test.each<[string, ListingKind, named: object, stored: object, sent: object]>([
  [
    'A second-hand home',
    secondHandHome,
    { ...home, architectural_age_id: '5', model_figure: '/5.png' },
    { username: '林', pic: ['/3.png', '/4.png'] },
    { user_name: '林', pic: '/3.png,/4.png' },
  ],
  [
    'A rented home',
    rental,
    { ...home, lessee_way_id: '5', house_rent: '1500', pay_way: ',2', house_configure_id: '1,6' },
    { username: '林', pic: [] },
    { user_name: '林', pic: '' },
  ],
  [
    'A commercial home',
    commercial,
    {
      ...every,
      ...texts,
      publish_type: '2',
      house_type_id: '1',
      nature_id: '2',
      house_status: '3',
      price: '0',
      floor: '4',
      lease_term: '5',
      pay_way: '1,2',
    },
    { username: '林', pic: ['/3.png'] },
    { user_name: '林', pic: '/3.png' },
  ],
  [
    'The transfer of a shop',
    transfer,
    {
      ...every,
      floor_id: '1',
      house_position: '滨河路',
      lng: '117.2',
      lat: '31.8',
      industry_id: '2',
      house_type: '3',
      house_area: '60',
      width: '4',
      long: '9',
      deep: '3',
      guest_flow: '',
      linkman: '林',
      pay_way: '',
      lease_term: '5',
      fee_lease_term: '0',
      house_rent: '3000',
      transfer_money: '0',
    },
    { desc: '旺铺', pic: ['/3.png'], house_configure_id: '6' },
    { house_desc: '旺铺', banner_pic: '/3.png', dispose_ids: '6' },
  ],
])('%s that is edited and left as it was is sent as it was stored', (_, kind, named, stored, sent) => {
  const form = { ...empty, ...formOf(kind, { ...named, ...stored }) }
  expect(fieldsOf(kind, form)).toEqual({ ...named, ...sent })
})
