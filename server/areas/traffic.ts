// Days on which plates may not drive, the users' plates and their reminders.
import { HomeApi } from '@/api/HomeApi'
import { Refusal, serve, serveUser, TopLevel, type From } from '../answers'
import { now } from '../clock'
import { byId, dayText, idsAfter } from '../region'
import { platform, sampleUser, type User } from '../region/users'

/**
 * Tells which last digits of a plate must rest on which weekday, and keeps the users' plates and
 * reminders in arrays in memory. restingOn holds the rule, and both the table of the week and the
 * mark on each plate take their numbers from it. The handlers find stored rows through own, so
 * users see, change and remove only what is theirs. Input is checked before it is stored: plates
 * in readPlate, reminders in addCarTime.
 */
const WEEK = [...'一二三四五六日'].map((name) => `星期${name}`)
/**
 * The id is the place in this string counted from 1, so inserting a character in the middle would
 * shift the ids of all that follow.
 */
const AREAS = [...'澄京津冀晋蒙辽吉黑沪苏浙皖闽赣鲁豫鄂湘粤桂琼渝川贵云藏陕甘青宁新'].map((abbreviation, at) => ({
  id: at + 1,
  abbreviation,
}))

const user_id = sampleUser('carOwner').id
const plates = [{ id: 1, user_id, area: AREAS[0], car_num: 'A6K213' }]
const reminders = [{ id: 1, user_id, remind_day: 1, remind_time: '20:30', car_time_status: 1 }]
const [newPlateId, newReminderId] = [idsAfter(plates), idsAfter(reminders)]

/**
 * Without a user the id is undefined and matches no row, so visitors who are not signed in get an
 * empty list.
 */
const own = <Row extends { user_id: number }>(rows: Row[], user?: User) =>
  rows.filter((row) => row.user_id === user?.id)
const said = (msg: string) => new TopLevel({ msg, data: null })
/**
 * Counted without the sign of the province: 'A6K213' has six characters and is an ordinary plate,
 * one with seven is a new energy plate.
 */
const isNewEnergy = (car_num: string) => car_num.length === 7

function remove(rows: { id: number; user_id: number }[], id: string, user: User) {
  // own() returns a copy, so the row found there is located by identity in the full array, which
  // is then changed in place.
  rows.splice(rows.indexOf(byId(own(rows, user), id)), 1)
  return said('删除成功')
}

const today = () => dayText(now())
/** 0 is Monday. */
const weekday = () => (new Date(today()).getUTCDay() + 6) % 7

/** Two tail numbers rest on each working day; other regions are a day ahead of the town. */
function restingOn(day: number, { platformId }: From) {
  // Monday is day 0, which gives 1 and 6 in town; Friday, day 4, gives 5 and (5 + 5) % 10 = 0. On
  // another platform Monday already has 2 and 7, and Friday wraps round to 1 and 6.
  const first = ((day + (platformId === platform.id ? 0 : 1)) % 5) + 1
  // Days 5 and 6 are the weekend, when nothing rests.
  return day < 5 ? [first, (first + 5) % 10] : []
}

serve(HomeApi.getCarRestrictionInfo, (_, __, from) => ({
  today: today(),
  today_week: WEEK[weekday()],
  restriction_info: WEEK.map((week_day_desc, day) => {
    // On a weekend both numbers become empty texts. The first one tells the cases apart, as it
    // runs from 1 to 5 while the second can be 0.
    const [first = '', second = ''] = restingOn(day, from)
    return {
      week_day: day + 1,
      week_day_desc,
      is_limit_number: first === '' ? 2 : 1,
      restriction_number_1: first,
      restriction_number_2: second,
    }
  }),
}))

serve(HomeApi.getAreaSelectList, () => new TopLevel({ list: AREAS }))

serve(HomeApi.getUserCarNumberList, (_, user, from) => {
  const list = own(plates, user).map(({ id, area, car_num }) => {
    // The last digit counts even when letters follow it: 'A6K213' gives 3, and so would 'A12B3C'.
    // A plate with no digit gives NaN, which is in no list, so it never rests.
    const tail = Number(car_num.match(/\d/g)?.at(-1))
    const rests = !isNewEnergy(car_num) && restingOn(weekday(), from).includes(tail)
    return { id, car_num: area.abbreviation + car_num, is_limit_number: rests ? 1 : 2 }
  })
  return new TopLevel({ list })
})

serveUser(HomeApi.getEditCarNumberInfo, ({ id }, user) => {
  const { area, car_num } = byId(own(plates, user), id)
  return { area_id: area.id, area_name: area.abbreviation, is_ev: isNewEnergy(car_num) ? 1 : 2, car_num }
})

function readPlate({ area_id, car_num, id }: { area_id: string; car_num: string; id?: string }, user: User) {
  const area = AREAS.find((one) => one.id === Number(area_id))
  if (!area) throw new Refusal(2000, '请选择省份简称')
  // A capital letter and five or six more letters or digits, so six or seven characters in all,
  // which are the two lengths that isNewEnergy tells apart.
  if (!/^[A-Z][A-Z\d]{5,6}$/.test(car_num ?? '')) throw new Refusal(2000, '请输入正确的车牌号')
  // The plate being edited is left out, or saving it unchanged would be refused as a duplicate.
  // When adding there is no id, Number(undefined) is NaN and differs from every id, so all of the
  // user's plates are compared. Areas can be compared by identity because they all come from
  // AREAS.
  if (own(plates, user).some((one) => one.id !== Number(id) && one.area === area && one.car_num === car_num))
    throw new Refusal(2000, '该车牌号已添加')
  return { area, car_num }
}

serveUser(HomeApi.addUserCarNumber, (form, user) => {
  plates.push({ ...readPlate(form, user), id: newPlateId(), user_id: user.id })
  return said('添加成功')
})

serveUser(HomeApi.editUserCarNumber, (form, user) => {
  Object.assign(byId(own(plates, user), form.id), readPlate(form, user))
  return said('修改成功')
})

serveUser(HomeApi.delUserCarNumber, ({ id }, user) => remove(plates, id, user))

serve(HomeApi.carTimeList, (_, user) => new TopLevel({ list: own(reminders, user) }))

serveUser(HomeApi.addCarTime, (form, user) => {
  const { remind_time } = form
  // Turned into numbers, as the rows store them; otherwise the strict comparison of remind_day
  // below would never find a duplicate.
  const [remind_day, car_time_status] = [form.remind_day, form.car_time_status].map(Number)
  // Hours need two digits, so '08:30' passes and '8:30' does not. Each time thus has a single
  // spelling, and comparing the texts is enough to find a duplicate.
  if (![1, 2].includes(remind_day) || !/^([01]\d|2[0-3]):[0-5]\d$/.test(remind_time))
    throw new Refusal(2000, '请选择时间！')
  if (own(reminders, user).some((one) => one.remind_day === remind_day && one.remind_time === remind_time))
    throw new Refusal(2000, '该提醒时间已存在')
  reminders.push({ id: newReminderId(), user_id: user.id, remind_day, remind_time, car_time_status })
  return said('添加成功')
})

serveUser(HomeApi.isBeginCarTime, ({ id, car_time_status }, user) => {
  byId(own(reminders, user), id).car_time_status = Number(car_time_status)
  return said(Number(car_time_status) === 1 ? '提醒已开启' : '提醒已关闭')
})

serveUser(HomeApi.delCarTime, ({ id }, user) => remove(reminders, id, user))
