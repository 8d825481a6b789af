// What readers give the authors of articles.
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Refusal, serve, serveUser, TopLevel } from '../answers'
import { centsOf } from '../money'
import { newsFor } from '../records/news'
import { byId, region } from '../region'
import { charge } from '../state/payments'
import { addReward } from '../state/wallet'

const AMOUNTS = ['1', '2', '5', '8.8', '20', '50']
const MOST = 50_000

serve(
  LocalInformationApi.rewardMoneyList,
  () => new TopLevel({ list: AMOUNTS.map((reward_money) => ({ reward_money })) }),
)

serveUser(LocalInformationApi.addReward, ({ news_id, reward_money, pay_type }) => {
  const article = newsFor(news_id)
  if (article.rewards === undefined) throw new Refusal(2000, '该作者未开启打赏')
  const cents = centsOf(reward_money)
  if (!(cents > 0 && cents <= MOST)) throw new Refusal(2000, '打赏金额为0.01到500元')
  return charge(pay_type, {
    title: '打赏作者',
    cents,
    onNotice() {
      article.rewards = (article.rewards ?? 0) + 1
      if (article.person_id)
        addReward(byId(region.people, article.person_id), { title: `“${article.title}”打赏收入`, cents })
    },
  })
})
