import { EMPTY, knownOf, recordOf, toForm, type EnterpriseDetail, type Registered } from './registration'

const KINDS = [
  { company_quailty_id: 1, company_quailty: '民营企业' },
  { company_quailty_id: 2, company_quailty: '国有企业' },
]

test.each<[string, Registered, object]>([
  [
    'all that it has',
    {
      legalPerson: '顾阿妹',
      contacts: { phoneNumber: [{ value: '13800006677' }, { value: '0716-8123456' }] },
      province: '澄江省',
      city: '澄溪市',
      district: '临禾区',
      companyAddress: '青澜大道118号',
      companyType: '国有企业',
    },
    {
      linkman: '顾阿妹',
      phone: '13800006677',
      province_name: '澄江省',
      city_name: '澄溪市',
      region_name: '临禾区',
      street_name: '青澜大道118号',
      address_detail: '青澜大道118号',
      company_quailty: 2,
      quailty_name: '国有企业',
    },
  ],
  ['no number', { legalPerson: '葛长根', contacts: { phoneNumber: null } }, { linkman: '葛长根' }],
  ['no contacts, an empty number', { contacts: { phoneNumber: [{ value: '' }] }, province: '' }, {}],
  ['a kind that the platform does not offer', { companyType: '农民专业合作社' }, {}],
])('the registry fills in %s', (_, company, known) => {
  expect(knownOf(company, KINDS)).toEqual(known)
})

test.each<[string, EnterpriseDetail, object]>([
  ['the capital in either place', { register_money: '', registered_capital: 200 }, { registered_capital: '200' }],
  ['the newer capital', { register_money: '50', registered_capital: 200 }, { registered_capital: '50' }],
  ['benefits, which no row shows', { welfare_name: [3, '7'] }, { benefits: '3,7' }],
  [
    'what it names otherwise',
    {
      company_trade: '餐饮服务',
      industry_id: 16,
      company_quailty: '民营企业',
      company_type_id: 1,
      company_scale: '20-99人',
      scale_id: 2,
      company_introduce: '老街坊的早饭',
      corporation_front: '/1.jpg',
      corporation_back: '/2.jpg',
      business_license: ['/3.jpg', '/4.jpg'],
    },
    {
      company_trade: 16,
      company_quailty: 1,
      company_scale: 2,
      describe: '老街坊的早饭',
      corporation_card_positive: '/1.jpg',
      corporation_card_negative: '/2.jpg',
      business_img: '/3.jpg,/4.jpg',
    },
  ],
])('the server gets back %s', (_, onFile, sent) => {
  expect(recordOf({ ...EMPTY, ...toForm(onFile) }, 1)).toMatchObject(sent)
})
