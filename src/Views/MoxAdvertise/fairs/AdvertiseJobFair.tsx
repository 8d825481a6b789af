/*
 * Lists job fairs page by page under a search bar and opens the one that is pressed. Text from the
 * search bar goes into the filter, and the filter feeds the request, so a new search leads to a
 * new list. A press on a card passes through `open`, which checks the fair's status and then the
 * login before `openFair` takes over, with `greet` handed along as its callback.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { EventCard, eventRows } from '@/components/cards/EventCard'
import { isOnOffer, openFair, type Fair } from '@/components/links/jobFairs'
import { PagedList } from '@/components/lists/PagedList'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { alert, toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { ResumeKind } from '@/utils/numberings'

const { navigate } = NavigationService

interface ListedFair extends Fair {
  jobFair_pic?: string
  start_time?: string
  end_time?: string
}

export default function AdvertiseJobFair() {
  const [filter, change] = useFilter({ fair_name: '' })
  // The filter has to stand among the dependencies as well as in the request, or a new search text
  // would not ask for the list again.
  const fairs = usePagedList(
    (page, limit) => RecruitmentApi.jobFairList<ListedFair[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'jobFair_id' },
  )
  const act = useAction()
  // The status is checked before the login, so nobody has to log in just to hear that a fair has
  // ended.
  const open = (fair: Fair) =>
    isOnOffer(fair.jobFair_status)
      ? act(async () => (await askLogin()) && openFair(fair, greet))
      : toast('该招聘会已结束!')

  return (
    <>
      <SearchBar searchTo={(fair_name) => change({ fair_name })} />
      <PagedList
        {...fairs}
        {...eventRows}
        renderList={({ item }) => (
          <EventCard
            {...item}
            picture={item.jobFair_pic}
            name={item.jobFair_title}
            status={item.jobFair_status}
            onPress={() => open(item)}
          />
        )}
      />
    </>
  )
}

/** For who has neither a résumé nor a company yet. */
const greet = () =>
  alert('参加招聘会', '您想找工作，还是找人才？', [
    { text: '取消' },
    {
      text: '找工作',
      onPress: () => navigate('AdvertiseAddResumeWhite', { type: ResumeKind.fullTime }),
    },
    { text: '找人才', onPress: () => navigate('AdvertiseEntryOptions') },
  ])
