// Who offers a vehicle in the carpool: what they hand in, and what the platform says to it.
import { CarApi } from '@/api/CarApi'
import { CarSettlementApi } from '@/api/CarSettlementApi'
import { Review, VehicleType } from '@/utils/numberings'
import { needed, Refusal, serveUser } from '../answers'
import { control } from '../controls'
import { drivers, lorryTypes } from '../state/drivers'
import { notify } from '../state/notices'
import { userNamed } from '../records/people'
import { checkLicences, checkVehiclePhotos, series } from '../records/vehicles'

// Identity 1 means that nobody has applied; a driver gets car_type + 1, so a car_type of 1 gives
// 2. It says nothing about approval, which examine_status tells.
serveUser(CarApi.UserIdentity, (_, { id }) => {
  const driver = drivers.get(id)
  return { user_identity: driver ? driver.vehicle.car_type + 1 : 1, examine_status: driver?.review ?? 0 }
})

serveUser(CarApi.carApplyInfo, (_, { id }) => {
  const driver = drivers.get(id)
  return { is_apply: driver ? 1 : 0, examine_status: driver?.review ?? 0, refuse_reason: driver?.refuse_reason ?? '' }
})

// The vehicle is handed out whatever its review says, so that a refused applicant can see what was
// sent in.
serveUser(CarSettlementApi.carSettlementInfo, (_, { id }) => needed(drivers.get(id), '您还没有申请车主认证').vehicle)

serveUser(CarSettlementApi.applyCarSettlement, (form, { id }) => {
  // Somebody who has never applied has no review, which differs from waiting, so a first
  // application passes. Approved and refused drivers may apply again.
  needed(drivers.get(id)?.review !== Review.waiting, '您的资料正在审核中，请耐心等待')
  const car_type = Number(form.car_type)
  const isLorry = car_type === VehicleType.lorry
  // The id is looked up in one of two lists, depending on the vehicle type, so the same
  // classify_id can mean different models. The form sends text, hence the comparison as strings.
  const model = (isLorry ? lorryTypes : series).find((one) => String(one.id) === form.classify_id)
  const { classify_name } = needed(model, '请选择车型')
  needed(form.plate_number, '请填写车牌号')
  if (isLorry) {
    needed(form.car_long && form.car_width && form.car_height, '请填写车厢尺寸')
    needed(form.max_load, '请填写最大载重量')
  }
  checkLicences(form)
  checkVehiclePhotos(form)
  // This replaces the whole record, after all checks. An approved driver who applies again is
  // waiting once more, and an earlier refuse_reason is gone.
  drivers.set(id, { vehicle: { ...form, car_type, car_classify_name: classify_name }, review: Review.waiting })
})

/**
 * There is no entry for 'waiting', so going back to that state sends no notice.
 */
const VERDICTS: Partial<Record<keyof typeof Review, { title: string; text: string; to: { line: string } }>> = {
  approved: { title: '您的车主认证已通过', text: '现在可以发布您的行程了。', to: { line: '拼车' } },
  refused: { title: '您的车主认证未通过', text: '行驶证照片不清晰，请重新上传。', to: { line: '我的拼车' } },
}

control<{ user: string; answer: keyof typeof Review; reason?: string }>('reviewVehicle', {
  group: 'carpool',
  title: 'Review the vehicle that somebody wants to offer in the carpool',
  hint: 'The user is a role or a phone number.',
  fields: { user: 'homeProvider', answer: ['approved', 'refused', 'waiting'], reason: '' },
  run({ user, answer, reason }) {
    const { id } = userNamed(user)
    const driver = drivers.get(id)
    if (!driver || !Object.hasOwn(Review, answer)) throw new Refusal(400, 'Expected who has applied, and an answer')
    const verdict = VERDICTS[answer]
    const text = reason || verdict?.text
    driver.review = Review[answer]
    // Any answer but a refusal clears the old reason, so carApplyInfo doesn't go on showing it
    // after an approval.
    driver.refuse_reason = answer === 'refused' ? text : undefined
    // text comes after the spread, so that a reason given by hand replaces the standard wording.
    if (verdict) notify({ module: 'system', person_id: id, ...verdict, text })
  },
})
