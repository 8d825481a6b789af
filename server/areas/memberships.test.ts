/** @jest-environment node */
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { CompanyLine, type ValueOf } from '@/utils/numberings'
import { now, setClock } from '../clock'
import { companyOrdersOf } from '../state/companyOrders'
import { sampleUser, type Role } from '../region/users'
import { ask } from './ask'
import '.'

const [wechat, alipay, balance] = ['1', '2', '3']

const employer = {
  user: 'employer' as Role,
  line: CompanyLine.jobs as ValueOf<typeof CompanyLine>,
  state: RecruitmentApi.companyBaseInfo,
  buyLevel: RecruitmentApi.buyVip,
  buyPackage: RecruitmentApi.buyVipPackage,
  ids: { level: '11', free: '14', extra: '21' },
}
const agency: typeof employer = {
  user: 'smallAgency',
  line: CompanyLine.houses,
  state: HouseAgencyApi.intermediaryBaseInfo,
  buyLevel: HouseAgencyApi.houseBuyVip,
  buyPackage: HouseAgencyApi.houseBuyVipPackage,
  ids: { level: '51', free: '53', extra: '61' },
}

test.each([
  ['employer', employer],
  ['agency', agency],
])('an %s becomes a member, with an order for each payment', (_, { user, line, state, buyLevel, buyPackage, ids }) => {
  const isMember = () => (ask(user, state) as { is_vip: number }).is_vip === 1
  const count = () => companyOrdersOf(sampleUser(user), line).length
  const before = count()
  const addsTo = (pay_type: string) => ask(user, buyPackage, { vip_package_id: ids.extra, pay_type })

  expect(() => addsTo(balance)).toThrow('会员')
  expect(() => ask('buyer', buyLevel, { vip_id: ids.level, pay_type: balance })).toThrow(/入驻|店长/)
  const started = ask(user, buyLevel, { vip_id: ids.level, pay_type: wechat })
  expect([isMember(), count()]).toEqual([false, before])
  ask(user, { path: '/cashier/pay' }, started as object)
  expect([isMember(), count()]).toEqual([true, before + 1])

  addsTo(balance)
  expect(addsTo(alipay)).toMatchObject({ body: expect.stringContaining('amount=') })
  ask(user, buyLevel, { vip_id: ids.free, pay_type: wechat })
  expect(() => ask(user, buyLevel, { vip_id: ids.free, pay_type: wechat })).toThrow('限领一次')
  expect(count()).toBe(before + 3)
  setClock(now() + 3 * 366 * 86_400_000)
  expect(isMember()).toBe(false)
})
