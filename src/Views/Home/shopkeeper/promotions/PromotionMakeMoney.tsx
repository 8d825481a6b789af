import { HomeApi } from '@/api/HomeApi'
import { TopTabList } from '@/components/bars/tabs'
import { eventRows } from '@/components/cards/EventCard'
import { PagedList } from '@/components/lists/PagedList'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { int } from '@/utils/values'
import { askShopkeeper, askToTakePart } from './askShopkeeper'
import type { PromotionActivityEntry } from './Promotion'
import { PromotionActivityCard } from './PromotionActivityCard'

const ALL = 1
const TABS = [
  { type_id: ALL, type_name: '全部活动' },
  { type_id: 2, type_name: '我参与的' },
]

const ONLY_SHOPKEEPERS = 1

const { navigate } = NavigationService

/** What one can earn by bringing people to the job line. */
export default function PromotionMakeMoney() {
  const act = useAction()
  const [filter, change] = useFilter({ join_type: ALL })
  const promotions = usePagedList(
    (page, limit) => HomeApi.activityList<PromotionActivityEntry[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'id' },
  )

  const choose = (join_type: number) =>
    act(async () => {
      if (join_type === ALL || (await askLogin())) change({ join_type })
    })
  const seeIncome = ({ id: activity_id, activity_type, join_type }: PromotionActivityEntry) =>
    act(async () => {
      if (await askToTakePart(join_type)) navigate('PromontionDetail', { activity_id, activity_type })
    })
  const recommendJobs = ({ id: activity_id, join_type }: PromotionActivityEntry) =>
    act(async () => {
      if (int(join_type) !== ONLY_SHOPKEEPERS || (await askShopkeeper()))
        navigate('PromontionActivity', { activity_id })
    })

  return (
    <>
      <TopTabList TopTabList={TABS} activeIndex={filter.fields.join_type} handleClick={choose} />
      <PagedList
        {...promotions}
        {...eventRows}
        renderList={({ item }) => (
          <PromotionActivityCard
            promotion={item}
            open={() =>
              navigate('PromotionRichtext', {
                activity_id: item.id,
                activity_type: item.activity_type,
                orderinfo: item,
              })
            }
            seeIncome={() => seeIncome(item)}
            recommendJobs={() => recommendJobs(item)}
          />
        )}
      />
    </>
  )
}
