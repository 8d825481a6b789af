/*
 * Shows a fair's poster and, to somebody signed in, the terms of entry with a button to join. A
 * company's terms come from its quota, a seeker's from the fair itself, and `wayIn` turns either
 * into the way of joining. `join` first settles who enters, by the company's admission or a chosen
 * résumé, and then leaves the free or paid entry to `buy`. Once that succeeds, the fair's detail
 * screen takes this one's place.
 */
import { StyleSheet, View } from 'react-native'
import { quietly, tellFailure } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { FailedView } from '@/components/basics/EmptyView'
import { EventPoster } from '@/components/cards/EventCard'
import { confirm } from '@/components/dialogs/confirm'
import { entryTo, JoinsAs } from '@/components/links/jobFairs'
import { holdsBackNewMember } from '@/components/payment/membership'
import { useAction } from '@/hooks/useAction'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { useShellTitle } from '@/hooks/useShellTitle'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { ModuleType, PayType, Review } from '@/utils/numberings'
import { SH } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { Quota, useSale, type Terms } from '../components/sales'
import { REVIEW_FAILED, type RecruitIdentity } from '../components/useRecruitIdentity'
import { FairEntryDialog } from './FairEntryDialog'
import { useFair } from './useFair'
import { askResume } from './ResumeChooserDialog'
import { wayIn } from './wayIn'

interface Props {
  jobFair_id: Id
  jobFair_status: Id
  jobFair_title?: string
  /** A `JoinsAs`. */
  type: Id
  resume_id?: Id
}

/** Where companies and seekers join a fair. */
export default function AdvertisePosterDetail({ jobFair_id, jobFair_status, jobFair_title, type, resume_id }: Props) {
  useShellTitle(jobFair_title)
  // The requests here call the id `job_fair_id`, the screens `jobFair_id`.
  const job_fair_id = jobFair_id
  const isCompany = int(type) === JoinsAs.company
  const isSignedIn = useIsSignedIn()
  const fair = useFair(jobFair_id)
  const quota = useLoad(
    () => RecruitmentApi.checkFirmAllCount<Terms>({ type: Quota.fairs, job_fair_id }),
    [job_fair_id],
    { when: isSignedIn && isCompany },
  )
  // A seeker's terms carry no count, so `wayIn` cannot answer 'quota' for them.
  const terms = isCompany ? quota.data : { price: fair.data.personal_entry_cost }
  // Stays undefined until a price or a count above 0 has been loaded, and the entry dialog stays
  // hidden as long.
  const way = wayIn(terms)

  const act = useAction()
  const buy = useSale()
  const { closeBelow, replace } = useScreen()
  const join = () =>
    act(async () => {
      // Admission comes before anything that costs money, so a company that may not join is
      // stopped before it pays.
      if (isCompany && !(await isAdmitted())) return
      // Asked only for a paid entry; a company that enters free or by its quota skips this
      // question.
      if (isCompany && way === 'paid' && (await holdsBackNewMember(ModuleType.jobs, quota.reload))) return
      // A résumé named by the route is taken without asking. A company enters without one.
      const resume = isCompany ? undefined : resume_id || (await askResume())
      if (!isCompany && !resume) return
      // `buy` gets this for payments, where `source` stays 2. The free way calls it directly with
      // 1.
      const order = (pay_type: number, source = 2) =>
        RecruitmentApi.buyJobFairNum<object | null>({
          job_fair_id,
          pay_type,
          source,
          user_type: type,
          resume_id: resume,
        })
      // `free` is a function or false. With a count of 3 the company is entered by
      // `addCompanySettledFair`, even if the price is 0, as the count is tested first here. With
      // no count and a price of '0.00' an order is placed with source 1. With no count and '80.00'
      // it is false, and `amount` is what remains to be paid.
      const isIn = await buy({
        ...entryTo(jobFair_id, type),
        free:
          int(terms.count) > 0
            ? () => RecruitmentApi.addCompanySettledFair({ job_fair_id })
            : way === 'free' && (() => order(PayType.wechat, 1)),
        amount: terms.price,
        order,
        alipay: true,
        // Gives true or false when the server answers and undefined when the question itself
        // fails, so that `buy` can tell an unpaid entry from an unknown one.
        async askPaid() {
          const answer = await quietly(() => RecruitmentApi.checkIsJoinFair<{ is_join_fair?: Id }>({ job_fair_id }))
          return answer?.code === 200 ? isOne(answer.data?.is_join_fair) : undefined
        },
      })
      if (!isIn) return
      // The older detail screen below has to go before this one turns into a new one, or two of
      // them would be left in the stack.
      closeBelow('AdvertiseJobFairDetail')
      replace('AdvertiseJobFairDetail', { jobFair_id, jobFair_status })
    })

  return (
    <View style={CommonStyles.container}>
      <EventPoster
        {...fair}
        info_pic={fair.data.info_pic}
        reload={() => [fair, quota].forEach((asked) => asked.reload())}
      />
      {isSignedIn && way && <FairEntryDialog {...terms} way={way} handlePromotion={join} />}
      {fair.state === 'ready' && quota.state === 'failed' && (
        <FailedView isSmall retry={quota.reload} refusal={quota.refusal} style={styles.failed} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ failed: { paddingVertical: SH(40) } })

/** Whether the company may join; if not, its user has been told why. */
async function isAdmitted() {
  // Asked at each press, since a review may have ended while the page was open. Just an approved
  // company gets true; the toasts and the question fall through to undefined, which `join` takes
  // as a no.
  const answer = await RecruitmentApi.getUserIdentity<Partial<RecruitIdentity> | null>()
  if (answer.code !== 200) return tellFailure(answer)
  const { is_entry, examine_status } = answer.data ?? {}
  const review = int(examine_status)
  // Comes before the review, because a user without a company entry needs the way to the entry
  // options and not word of a review. Null data ends up here, too.
  if (!isOne(is_entry)) {
    if (await confirm('抱歉，您是普通用户，暂时不能进行企业参会！')) NavigationService.navigate('AdvertiseEntryOptions')
  } else if (review === Review.refused) toast(REVIEW_FAILED)
  else if (review !== Review.approved) toast('抱歉，您企业入驻审核还未通过审核，待通过审核再报名！')
  else return true
}
