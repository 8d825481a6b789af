/*
 * Shows one job, with a bar below for sharing, collecting and getting in touch. The job's record
 * is loaded by the ids in the link and feeds the title, the head, the sections, the tracking and
 * `useJobContact`. Presses on the bar meet in `handleClick`, which deals with sharing and
 * collecting here and leaves the rest to `contact.press`. The bar waits for the record to be
 * ready, so its actions have a job to work with.
 */
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import { BenefitsApi } from '@/api/BenefitsApi'
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { DetailSkeleton } from '@/components/basics/DetailPart'
import { Page } from '@/components/basics/Page'
import { FloatingContactButton } from '@/components/buttons/FloatingContactButton'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { openShareSheet } from '@/components/share/ShareSheet'
import { askLogin } from '@/hooks/askLogin'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad } from '@/hooks/useLoad'
import { useCloseWhenGone } from '@/hooks/useScreen'
import { useShellTitle } from '@/hooks/useShellTitle'
import { useToggle } from '@/hooks/useToggle'
import { toast } from '@/platform/overlays'
import { color, CommonStyles } from '@/styles'
import { JobKind, Review, TakedownModule } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { ActionBarCode, type ActionCode } from '../codes'
import { ContactActionBar, JobActionBar } from '../components/ActionBars'
import type { JobDetailRecord } from './JobDetailRecord'
import { JobHead, JobSections } from './JobSections'
import { isPartTime } from './nextStep'
import { shareOf } from './shareOf'
import { trackJob } from './trackJob'
import { LOGIN, useJobContact } from './useJobContact'

interface Params {
  job_id: Id
  /** A `JobKind`. Links to full-time jobs may have none. */
  type?: Id
  /** As the opening card knows them, for what is said when sharing. */
  city_name?: string
  experience_name?: string | null
  education?: string | null
  /** Of the share whose link was opened. */
  log_id?: Id
  share_log_id?: Id
}

export default function AdvertiseJobDetail(params: Params) {
  const { job_id, type, log_id, share_log_id } = params
  const kind = int(type) || JobKind.fullTime // to draw by: the server is asked with the link's own
  const record = useLoad(
    () => RecruitmentApi.jobDetailV1<JobDetailRecord>({ job_id, type, ...positionNow(), log_id }),
    [job_id, type, log_id],
    { onReturn: true }, // its company leads to this page again, where the job may have been collected
  )
  useFirstPosition(record.reload) // a shared link opens the page before that, and then the work has no place
  // Needed only for the shopkeeper's income in the head, hence asked quietly and only of who is
  // signed in. Without an approved status the head leaves that amount out.
  const user = useLoad(() => quietly(() => CommonApi.userInfo<{ shopkeeper_examine_status?: Id }>({})), [], {
    when: useIsSignedIn(),
  })
  const contact = useJobContact({ job_id, type, job: record.data, shared: { log_id, share_log_id } })
  // A job that is gone keeps showing the skeleton, by way of the state `loading` below, while the
  // page closes.
  const isGone = useCloseWhenGone(record.code)
  const toggle = useToggle()

  // Until the record has arrived its parts may be missing, which is why they are read with `?.`
  // here.
  const job = record.data
  useShellTitle(job.job_detail?.job_name)
  const kindOfWork = { KX_Key_JobType: job.job_deions?.classify_name ?? '' }
  const isReady = record.state === 'ready'
  // An effect event, so that it reads the latest `job` without being run by it: the view is
  // tracked as `isReady` turns true, not whenever the record changes.
  const onChange = useEffectEvent(() => isReady && trackJob('KX_Event_ViewsJob', job))
  useEffect(() => void onChange(), [isReady])

  // Works on `is_collect` of the record itself, which the bar reads too. The toast tells both
  // directions, but only collecting is tracked.
  const collect = () =>
    toggle(
      record,
      'is_collect',
      () => RecruitmentApi.addJobCollect({ job_id }),
      (isCollected) => {
        toast(isCollected ? '收藏成功' : '取消收藏')
        if (isCollected) trackJob('KX_Event_CollectJob', job, kindOfWork)
      },
    )
  const share = () =>
    openShareSheet(shareOf(params, job), {
      // Runs once sharing has succeeded. The task for it is reported on the side: a failure there
      // is swallowed and neither disturbs the user nor keeps the share from being tracked.
      shareSuccess() {
        void BenefitsApi.doTheTask({ type: 12, target: 5, other_id: job_id }).catch(() => undefined)
        trackJob('KX_Event_ShareJob', job, kindOfWork)
      },
    })

  async function handleClick(code: ActionCode) {
    // Sharing and collecting need a login, asked for here; if that is declined, nothing happens.
    // Other codes go on without it, as does the main button, which calls `contact.press` directly.
    if (code !== ActionBarCode.share && code !== ActionBarCode.collect) return contact.press(code)
    if (!(await askLogin(LOGIN))) return
    if (code === ActionBarCode.share) share()
    else collect()
  }

  const bar = { is_collect: job.is_collect, handleClick }
  const { isDelivered } = contact
  return (
    <View style={CommonStyles.container}>
      <Page {...record} state={isGone ? 'loading' : record.state} skeleton={<DetailSkeleton />}>
        <JobHead job={job} kind={kind} isShopkeeper={int(user.data.shopkeeper_examine_status) === Review.approved} />
        <JobSections job={job} kind={kind} job_id={job_id} />
      </Page>
      {isReady &&
        (isPartTime(kind) ? (
          <ContactActionBar {...bar} />
        ) : (
          <JobActionBar
            {...bar}
            main={{
              title: isDelivered ? '已投简历' : '投递简历',
              ground: isDelivered ? color.btnBorderColor : undefined,
              onPress: () => contact.press(ActionBarCode.main),
            }}
          />
        ))}
      <TakedownButton id={job_id} module_type={TakedownModule.job} />
      <FloatingContactButton type={3} bottom={200} lowest={80} />
    </View>
  )
}
