// What couriers report of their health, once a day.
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { needed, pageOf, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { isCourier } from '../state/couriers'
import { reportsOf, reportToday, reviewReports, type HealthReport } from '../state/healthReports'
import { byId, timeOf, timeText } from '../region'

/**
 * The order matters: healthRecord sends the index plus 1, so waiting is 1, approved 2 and refused
 * 3. A new state belongs at the end.
 */
const REVIEWS: HealthReport['review'][] = ['waiting', 'approved', 'refused']

const healthRecord = ({ id, temperature, is_nuclein, is_vaccine, health_code, at, review }: HealthReport) => ({
  id,
  temperature,
  is_nuclein,
  is_vaccine,
  health_code,
  create_time: timeText(timeOf(at)),
  examine_status: REVIEWS.indexOf(review) + 1,
})

serveUser(DeliverOrderApi.deliverHealthLog, ({ page, limit }, user) =>
  pageOf(reportsOf(user.id).map(healthRecord), page, limit),
)

// The lookup is limited to the user's own reports, so an id of another courier isn't found.
serveUser(DeliverOrderApi.getHealthInfo, ({ id }, user) => healthRecord(byId(reportsOf(user.id), id)))

/**
 * Turns the text "1" or "2" into the number. Everything else, an empty answer included, finds
 * nothing and is refused with the given message.
 */
const answered = (value: string, missing: string) =>
  needed(
    ([1, 2] as const).find((one) => String(one) === value),
    missing,
  )

serveUser(DeliverOrderApi.addTodayHealth, ({ temperature, is_nuclein, is_vaccine, health_code }, user) => {
  needed(isCourier(user), '您还不是捎货员')
  // The fields are checked while the object is being built, from top to bottom, so a bad one
  // throws before reportToday is called. The temperature stays the text that was sent: "36.9"
  // passes, while exactly 30 or 45 doesn't.
  reportToday(user.id, {
    temperature: needed(Number(temperature) > 30 && Number(temperature) < 45 && temperature, '请填写正确的体温'),
    is_nuclein: answered(is_nuclein, '请选择是否核酸检测'),
    is_vaccine: answered(is_vaccine, '请选择是否接种疫苗'),
    health_code: needed(health_code, '请上传健康码截图'),
  })
  return new TopLevel({ msg: '提交成功', data: null })
})

control<{ answer?: 'approved' | 'refused' }>('reviewHealth', {
  group: 'errands',
  title: "Review all the couriers' health reports that wait",
  fields: { answer: ['approved', 'refused'] },
  run: ({ answer = 'approved' }) => reviewReports(answer),
})
