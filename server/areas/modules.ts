import { BenefitsApi } from '@/api/BenefitsApi'
import { CommonApi } from '@/api/CommonApi'
import { Refusal, serve, serveUser } from '../answers'
import { platformOf } from '../records/platforms'

const LINES = ['news', 'friend', 'hand', 'job', 'house', 'shop', 'family', 'service', 'deliver', 'welfare', 'car']
const allOn = (keys: string[]) => Object.fromEntries(keys.map((key) => [key, 1]))

serve(CommonApi.appModuleSwitch, (_, __, { platformId }) => {
  const closed = platformOf(platformId)?.closed ?? {}
  return Object.fromEntries([...LINES, 'shopkeeper'].map((line) => [`${line}_switch`, line in closed ? 2 : 1]))
})

// The home of each line shows a button for the points. The app's own home has no room for it.
serve(BenefitsApi.integralSystemInfo, () => ({
  ...allOn(LINES.map((home) => `index_${home}`)),
  index_index: 2,
  integral_cover: '/ovani/icon/moxBenefits/moneyChange.png',
}))

/** The relay numbers that are bound. */
const relays = new Set<string>()

serveUser(CommonApi.getXPhone, ({ phone }) => {
  const x_phone = `1700000${phone.slice(-4)}`
  relays.add(x_phone)
  return { x_phone, end_time: 10 }
})

serveUser(CommonApi.cancelXphone, ({ phone }) => {
  if (!relays.delete(phone)) throw new Refusal(2000, '该号码未绑定')
  return null
})
