/*
 * Shows one fair according to the status it is opened with: the poster for one that is to come,
 * the hall for any other. The viewer's recruiting identity decides the title, the bottom menu,
 * what a press on that menu does and in which role one joins. `useJoining` waits for that
 * identity, then finds out whether a join button is needed. Joining either ends here with a résumé
 * or moves on to the poster's page, where an entry is sold.
 */
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { JoinedButtons } from '@/components/buttons/JoinedButtons'
import { EventPoster, ToComeBadge } from '@/components/cards/EventCard'
import { entryTo, hasJoined, JoinsAs } from '@/components/links/jobFairs'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { useShellTitle } from '@/hooks/useShellTitle'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import type { MenuItem } from '@/store/menus'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles } from '@/styles'
import { EventStatus, JobUserKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { openOwnResume } from '../components/openOwnResume'
import { RecruitBottomBar } from '../components/RecruitBottomBar'
import { useRecruitIdentity } from '../components/useRecruitIdentity'
import { FairHall } from './FairHall'
import { askFair, useFair } from './useFair'
import { askResume } from './ResumeChooserDialog'
import { shareFair, shareOwnCompany } from './shares'
import { wayIn } from './wayIn'

const { navigate } = NavigationService

interface Props {
  jobFair_id: Id
  /** An `EventStatus`. */
  jobFair_status: Id
}

/** A fair: its poster before it begins, then whom one meets there. Shared links lead here, too. */
export default function AdvertiseJobFairDetail({ jobFair_id, jobFair_status }: Props) {
  const viewer = useRecruitIdentity()
  const isEmployer = int(viewer.user.user_identity) === JobUserKind.employer
  useShellTitle(t(isEmployer ? 'jobSearchHall' : 'exhibitors'))
  const menus = useAppState((state) => state.BottomTabReducer)
  const menu = isEmployer ? menus.advertiseCompanyBottomData : menus.advertiseCompanyPeopleBottomData
  const isKnown = viewer.state === 'ready'
  const joining = useJoining({ jobFair_id, jobFair_status, isEmployer, isKnown })
  // The join button hangs on the identity as well as on the check for having joined, so both are
  // asked again together.
  const reload = () => [viewer, joining].forEach((asked) => asked.reload())

  const act = useAction()
  // Sharing is tested before the role because both menus use the same id for it: an employer
  // shares the company, everybody else the fair. The remaining entries of a menu all lead to one
  // place, the company's page or the user's own résumé.
  const press = ({ id }: MenuItem) => {
    if (id === SHARE) act(() => (isEmployer ? shareOwnCompany() : shareFair(jobFair_id)))
    else if (isEmployer) navigate('AdvertiseCompanyInfo', { id: 0 })
    else act(() => openOwnResume())
  }

  return (
    <View style={CommonStyles.container}>
      {int(jobFair_status) === EventStatus.toCome ? (
        <ToCome jobFair_id={jobFair_id} reload={reload} />
      ) : (
        <FairHall jobFair_id={jobFair_id} {...viewer} reload={reload} isEmployer={isEmployer} />
      )}
      {joining.canJoin && (
        <View style={[styles.foot, isEmployer && styles.raised]}>
          <JoinedButtons buttons={[{ title: '参加招聘会', onPress: joining.join }]} style={styles.join} />
        </View>
      )}
      <RecruitBottomBar bottomData={viewer.menu && menu} fair_id={jobFair_id} clickNav={press} />
    </View>
  )
}

const SHARE = 1

/**
 * Has `useFair` in a component of its own, so the announcement is requested only when the poster
 * is to be shown. Its reload also runs the screen's, which keeps the join button in step with the
 * poster.
 */
function ToCome({ jobFair_id, reload }: Pick<Props, 'jobFair_id'> & { reload(): void }) {
  const fair = useFair(jobFair_id)
  return (
    <EventPoster
      {...fair}
      info_pic={fair.data.info_pic}
      reload={() => [fair.reload, reload].forEach((again) => again())}
    >
      <ToComeBadge />
    </EventPoster>
  )
}

/** For who has come by a shared link. What is to be paid, the poster's page sells. */
function useJoining({
  jobFair_id,
  jobFair_status,
  isEmployer,
  isKnown,
}: Props & { isEmployer: boolean; isKnown: boolean }) {
  const isSignedIn = useIsSignedIn()
  // The role picks the entry that `hasJoined` looks for, and it goes to the poster's page as
  // `type`.
  const type = isEmployer ? JoinsAs.company : JoinsAs.seeker
  // Waits for the identity, because the role is not settled before that. `onReturn` is set since
  // the user may have gained an entry on the poster's page in the meantime.
  const joined = useLoad(
    () => RecruitmentApi.checkIsJoinFair<{ is_join_fair: Id }>({ job_fair_id: jobFair_id }),
    [jobFair_id],
    { when: isKnown, onReturn: true },
  )
  // While the check is pending or has failed this is false, so somebody signed in sees no button
  // until an answer says that they have not joined.
  const isOutside = joined.state === 'ready' && !hasJoined(joined.data.is_join_fair, entryTo(jobFair_id, type))

  const act = useAction()
  const { isOnTop } = useScreen()
  const join = () =>
    act(
      async () => {
        if (!(await askLogin({ source_page_title_login: t('jobFairDetails') }))) return
        // Asked anew at the press, because the price and the real status come from this answer and
        // not from the screen's parameters. A code other than 200 is returned for `act` to deal
        // with.
        const fair = await askFair(jobFair_id)
        if (fair.code !== 200) return fair
        // Login and request take time. If the user has gone to another screen by then, joining
        // stops here, so that no toast, dialog or navigation disturbs that screen.
        if (!isOnTop()) return
        const { fair_status, personal_entry_cost: price, jobFair_title = '' } = fair.data
        // Shared links call every fair a running one.
        if (int(fair_status) === EventStatus.over) return toast('该招聘会已结束!')
        // An employer goes to the poster's page whatever the price. A seeker with a cost of '0.00'
        // gets 'free' from `wayIn` and stays here to choose a résumé; '80.00' gives 'paid' and a
        // missing cost gives undefined, and both lead to the poster's page.
        if (isEmployer || wayIn({ price }) !== 'free')
          return navigate('AdvertisePosterDetail', { jobFair_id, jobFair_status, jobFair_title, type })
        // Cancelling the dialog gives no id, and then no entry is requested.
        const resume_id = await askResume()
        if (resume_id) return RecruitmentApi.addUserSettledFair({ job_fair_id: jobFair_id, resume_id })
      },
      () => {
        toast('投递成功')
        // Changes the loaded answer in place, so `canJoin` is worked out again without another
        // request.
        joined.patch({ is_join_fair: 1 })
      },
    )
  // Somebody who is not signed in gets the button too, as `join` begins with the login.
  return { canJoin: !isSignedIn || isOutside, join, reload: joined.reload }
}

const styles = StyleSheet.create({
  foot: { padding: SW(20), borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.borderBottomColor },
  join: { height: SH(72), marginHorizontal: SW(180) },
  raised: { paddingBottom: SH(63) }, // above the bar's raised button
})
