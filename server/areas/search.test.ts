/** @jest-environment node */
import { BenefitsApi } from '@/api/BenefitsApi'
import { CarpoolApi } from '@/api/CarpoolApi'
import { CommonApi } from '@/api/CommonApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { GoodsApi } from '@/api/GoodsApi'
import { GroupApi } from '@/api/GroupApi'
import { HouseApi } from '@/api/HouseApi'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import { SearchModule } from '@/utils/numberings'
import { setClock } from '../clock'
import { timeOf } from '../region'
import { ask } from './ask'
import './search'

type Row = Record<string, unknown>

// The offset is written out, so the moment is the same in whatever time zone the tests run.
beforeAll(() => setClock(Date.parse('2027-01-01T12:00+08:00')))

/**
 * Asks as the buyer, so the searches below also go into the buyer's past keywords.
 */
const rows = (operation: { path: string }, fields: object) => (ask('buyer', operation, fields) as { list: Row[] }).list

/** By the line: its operation, a word, and what comes first. */
const searches: Record<keyof typeof SearchModule, [{ path: string }, string, Row]> = {
  news: [LocalInformationApi.searchNewsList, '停水', { news_name: '明晚十点起，老街街道部分路段停水七小时' }],
  secondHand: [SecondHandApi.searchIndex, '洗衣机', { goods_name: '六公斤洗衣机，换过轴承' }],
  jobs: [RecruitmentApi.searchEmploymentList, '宾馆', { company_name: '望湖湖畔宾馆有限公司', firm_type: 1, is_ad: 2 }],
  houses: [HouseApi.searchList, '求租 夜班', { title: '下夜班走得回去的一房', type: 5 }],
  homeServices: [FamilyShopApi.searchFamilyList, '换锁', { service_name: '换锁芯', is_goods: 1 }],
  carpool: [CarpoolApi.index, '货找车 冰箱', { departure_address: '长风小区', type: 4 }],
  circle: [GroupApi.getSearchDiscussList, '青蛙', { discuss_id: 3001 }],
  shops: [GoodsApi.searchGoodsList, '牛肉面', { name: '老罗牛肉面', is_goods: 2 }],
  errands: [DeliverOrderApi.taskList, '蛋糕', { goods_name: '六寸生日蛋糕', type: 2, is_insured: 1 }],
  benefits: [BenefitsApi.getExchangeGoodsList, '电影', { goods_name: '电影票一张', is_ad: 2 }],
  professional: [ProfessionalServicesApi.serviceIndex, '律师', { user_name: '顾仲平' }],
}

// The type of `searches` demands an entry for each line of `SearchModule`, so a new line does not
// compile until it has a search here. `%s` takes the line's name, the first item of each entry.
describe.each(Object.entries(searches))('%s', (line, [operation, keywords, first]) => {
  const module = SearchModule[line as keyof typeof SearchModule]
  // The recruitment calls the limit otherwise.
  const find = (word: string) => rows(operation, { page: '1', limit: '10', limti: '10', keywords: word })

  // `toMatchObject` compares just the fields given, so a row may gain others without breaking
  // this.
  test(`"${keywords}" finds what is named so first`, () => expect(find(keywords)[0]).toMatchObject(first))

  test('each hot keyword finds something', () => {
    // The number goes as text, the way a request brings it.
    const hot = rows(CommonApi.hotSearchList, { name: String(module) })
    expect(hot.length).toBeGreaterThan(0)
    // Keeps the hot words that find nothing, so that a failure prints them.
    expect(hot.filter((row) => !find(String(row.keywords)).length)).toEqual([])
  })
})

test('past keywords stand once in their own line, the latest first', () => {
  const find = (keywords: string, page = '1') => rows(GoodsApi.searchGoodsList, { page, limit: '10', keywords })
  const past = (module_type: number) => rows(CommonApi.searchHistoryList, { module_type: String(module_type) })
  // Five searches, of which two words stay. The third is trimmed to the first and moves it to the
  // front, the fourth asks for a second page and the last has no word, so neither of those is
  // kept.
  find('奶茶')
  find('花')
  find(' 奶茶 ')
  find('便利店', '2')
  find('')
  // Cut to two because the tests above have searched this line as the same buyer, and their words
  // are still in the list behind these.
  expect(past(SearchModule.shops).slice(0, 2)).toEqual([{ keywords: '奶茶' }, { keywords: '花' }])
  expect(past(SearchModule.secondHand)).not.toContainEqual({ keywords: '奶茶' })
})

// Moves the clock before each search, so the same trip is asked for at two moments. The long page
// keeps the trip from being missed merely because it stands further down.
test('a trip is found until its car has left by the clocks of the town', () => {
  const find = (time: string) => {
    setClock(timeOf(time))
    return rows(CarpoolApi.index, { page: '1', limit: '100', type: '1' }).map(({ id }) => id)
  }
  expect(find('+1d 07:00')).toContain(7204) // at 06:50
  expect(find('+1d 08:00')).not.toContain(7204)
})
