// How users earn points, and turn them into cash.
import { BenefitsApi } from '@/api/BenefitsApi'
import { isLinked } from '../state/accounts'
import { needed, pageOf, Refusal, said, serve, serveUser, TopLevel } from '../answers'
import { now } from '../clock'
import { note } from '../notes'
import { centsOf, yuanText } from '../money'
import { bannerPicture } from '../pictures/photo'
import { pointsLogOf, pointsOf, spendPoints, suspensionOf } from '../state/points'
import { dayText, timeOf, timeText } from '../region'
import type { User } from '../region/users'
import { addressFor, textOf } from '../besides/taskPages'
import { countDeed, dailyTasks, limitedTasks, timesDone, type Task } from '../state/tasks'

serveUser(BenefitsApi.integralDesc, (_, user) => {
  const message = suspensionOf(user)
  return { integral_status: message ? 2 : 1, message: message ?? '' }
})

serveUser(BenefitsApi.integralList, ({ page, limit }, user) =>
  pageOf(
    pointsLogOf(user).map(({ title, points, at }) => ({
      integral_title: title,
      integral_time: timeText(timeOf(at)).slice(0, 16),
      integral_type: points > 0 ? 1 : 2,
      integral_num: Math.abs(points),
    })),
    page,
    limit,
  ),
)

// Tasks

// Guests share things too, and must not be sent to the login for it.
serve(BenefitsApi.doTheTask, ({ type }, user) => countDeed(user, Number(type)))

const READ_TEXT = 9

function linksOf({ task, pages = [] }: Task, user: User) {
  if (task === READ_TEXT)
    return { link_type: 2, link_name: pages[0].title, rich_text: { title: pages[0].title, content: textOf(pages[0]) } }
  return pages.map((page) => ({
    link_type: 1,
    link_name: page.title,
    web_url: addressFor(user, page),
    task_cover: bannerPicture(page.banner_id!, [690, 166]),
  }))
}

const taskRecord = (user: User) => (task: Task) => ({
  task_type_id: task.task,
  type_name: task.name,
  done_num: timesDone(user, task),
  completion_times: task.times,
  reward_integral: task.points,
  task_desc: task.text ?? '',
  link_info: linksOf(task, user),
})

serveUser(BenefitsApi.getRoutineTaskList, (_, user) => new TopLevel({ list: dailyTasks.map(taskRecord(user)) }))

serveUser(BenefitsApi.getTimeLimitTaskList, (_, user) => {
  const tasks = limitedTasks()
  return new TopLevel({
    list: tasks.map(taskRecord(user)),
    start_time: tasks.length ? dayText(Math.min(...tasks.map(({ start_at }) => timeOf(start_at)))) : '',
    end_time: tasks.length ? dayText(Math.max(...tasks.map(({ end_at }) => timeOf(end_at)))) : '',
    user_integral: pointsOf(user),
  })
})

// Withdrawals

/** So many make one yuan. */
const RATIO = 100
const amounts = [10, 20, 30, 50, 100].map((money, i) => ({ id: i + 1, money }))
note('benefits', 'shopOwner, shopkeeper', 'can withdraw points, once a day, and money: their WeChat is bound')
/** Who has withdrawn on which day. */
const withdrawals = new Set<string>()

serveUser(BenefitsApi.withdrawMoneyDetail, (_, user) => ({
  change_money: yuanText(centsOf(pointsOf(user) / RATIO)),
  change_integral_num: RATIO,
  is_bind_wechat: isLinked('wechat', user) ? 1 : 2,
}))

serveUser(
  BenefitsApi.integralMoneyList,
  (_, user) => new TopLevel({ list: amounts.filter(({ money }) => money * RATIO <= pointsOf(user)) }),
)

serveUser(BenefitsApi.integralWithdraw, ({ money_id }, user) => {
  if (!isLinked('wechat', user)) throw new Refusal(2000, '请先绑定微信，再来提现')
  const { money } = needed(
    amounts.find(({ id }) => id === Number(money_id)),
    '请选择提现金额',
  )
  const today = `${user.id} ${dayText(now())}`
  if (withdrawals.has(today)) throw new Refusal(2000, '每天只能提现一次，请明天再来')
  spendPoints(user, money * RATIO, `提现${money}元到微信`)
  withdrawals.add(today)
  return said(`提现成功，${money}元将转入您的微信`)
})
