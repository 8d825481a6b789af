// How somebody becomes a courier: the rules, then the application, the exam and its review.
import { DeliverApi } from '@/api/DeliverApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { checkPhone } from '@/utils/validators'
import { needed, Refusal, serveUser } from '../answers'
import { control } from '../controls'
import { applicationOf, courierOf, reach, type Application, type CourierStatus } from '../state/couriers'
import { isAuthOf } from '../state/identity'
import { notify } from '../state/notices'
import { userNamed } from '../records/people'
import { checkLicences, checkVehiclePhotos, lightVehicles, series } from '../records/vehicles'

serveUser(DeliverApi.getSettlementProcessInfo, (_, user) => ({ status: courierOf(user.id).status }))

// Step 2 is what addApplyCargoManSettlement asks for before it accepts an application.
serveUser(DeliverApi.addFamiliarRuleLog, (_, user) => reach(user.id, 2))

// is_apply comes after the spread, so a field of that name in the stored form can't replace it.
// Without an application the request is refused.
serveUser(DeliverOrderApi.applyInfo, (_, user) => ({
  ...needed(courierOf(user.id).application, '您还没有提交资料'),
  is_apply: 1,
}))

const MOTOR = 1

/**
 * Gives undefined when the chosen id isn't in the list for that kind of vehicle. The caller wraps
 * the result in needed, which turns that into a refusal.
 */
function modelOf(car_type: number, classify_id: string, before?: Application) {
  // Who was a courier before there were these lists may keep a vehicle that isn't in them.
  if (before && !classify_id && !before.classify_id && before.car_type === car_type) return before.car_classify_name
  return car_type === MOTOR
    ? series.find(({ id }) => String(id) === classify_id)?.classify_name
    : lightVehicles.find((one) => String(one.classify_id) === classify_id)?.label_name
}

// The checks run in the order the applicant goes through them, and the first that fails is the one
// reported. Nothing is stored before all have passed, so a refused form leaves an earlier
// application as it was.
serveUser(DeliverOrderApi.addApplyCargoManSettlement, (form, user) => {
  const courier = courierOf(user.id)
  if (courier.status < 2) throw new Refusal(2000, '请先熟悉规则')
  needed(isAuthOf(user) === 1, '请先完成实名认证')
  needed(form.urgent_user_name, '请填写紧急联系人')
  needed(checkPhone(form.urgent_phone), '请填写有效的紧急联系人电话')
  const car_type = Number(form.car_type)
  const car_classify_name = needed(modelOf(car_type, form.classify_id, courier.application), '请选择车型')
  // Only motor vehicles need a plate and licences. The vehicle photos are checked for both kinds.
  if (car_type === MOTOR) {
    needed(form.plate_number, '请填写车牌号')
    checkLicences(form)
  }
  checkVehiclePhotos(form)
  // car_type is stored as a number, because modelOf compares it strictly with the converted value
  // of the next form. Left as the text "1", it would never equal 1, and an older vehicle couldn't
  // be kept.
  courier.application = { ...form, car_type, car_classify_name }
  reach(user.id, 3)
})

control<{ user: string; status: CourierStatus }>('courier', {
  group: 'errands',
  title: 'Put somebody at a step on the way to being a courier',
  hint: '1 = newcomer, 2 = has read the rules, 3 = has applied, 4 = has passed the exam and is in review, 5 = carries.',
  fields: { user: 'expert', status: 3 },
  run({ user, status }) {
    const { id } = userNamed(user)
    const car = { person_id: id, vehicle: series[0].classify_name, motor: true, color: '白', plate: '澄A8K620' }
    const courier = courierOf(id)
    courier.status = Number(status) as CourierStatus
    // Keeps status and application in step: below 3 there is none, from 3 on there must be one. An
    // application already handed in is kept, and the sample car only fills a gap.
    courier.application = courier.status < 3 ? undefined : (courier.application ?? applicationOf(car))
  },
})

control<{ user: string; answer: 'approved' | 'refused' }>('reviewCourier', {
  group: 'errands',
  title: 'Judge the application of who has passed the exam',
  hint: 'The user is a role or a phone number.',
  fields: { user: 'expert', answer: ['approved', 'refused'] },
  run({ user, answer }) {
    const { id } = userNamed(user)
    const courier = courierOf(id)
    // Only step 4 waits for a review, so judging the same person twice is refused.
    if (courier.status !== 4) throw new Refusal(400, `"${user}" doesn't wait for a review`)
    const isApproved = answer === 'approved'
    // A refusal leads back to 3, not to the start: the application stays, and the exam, which asks
    // for at least 3, has to be passed again.
    courier.status = isApproved ? 5 : 3
    notify({
      module: 'errands',
      person_id: id,
      title: isApproved ? '您已成为捎货员' : '捎货员申请未通过',
      text: isApproved ? '资料已通过审核，现在可以接单了。' : '车辆照片不清晰，请修改资料后重新参加考试。',
      to: { line: isApproved ? '捎货' : '捎货员' },
    })
  },
})
