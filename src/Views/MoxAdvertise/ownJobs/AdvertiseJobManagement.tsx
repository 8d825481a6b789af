import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { DetailBar } from '@/components/bars/DetailBar'
import { tabsOf, TopTabList } from '@/components/bars/tabs'
import { CountBadge } from '@/components/basics/CountBadge'
import { Text } from '@/components/basics/Text'
import { Deeds } from '@/components/buttons/Deeds'
import { SmallButton } from '@/components/buttons/small'
import { card, Cut, Gap, Line, Tag } from '@/components/cards/listing'
import { RadioMark } from '@/components/forms/Radio'
import { CardList } from '@/components/lists/CardList'
import { Mark } from '@/components/lists/selection'
import { jobShare } from '@/components/share/jobShare'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { AppealKind, JobKind, JobStatus } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, isSame, type Id } from '@/utils/values'
import { JOB_STATUSES, RecruitmentType } from '../codes'
import { useChosenJobs } from './useChosenJobs'
import { isPutUp, useJobDeeds, type JobCalls } from './useJobDeeds'
import { useRefreshes } from './useRefreshes'

const { navigate } = NavigationService

interface ManagedJob {
  job_id: Id
  job_name?: string
  /** A `JobKind`. */
  type?: Id
  /** A `JobStatus`. */
  job_status?: Id
  /** 2: off the shelf. With `off_job_type` 1 its employer can appeal. */
  status?: Id
  off_job_type?: Id
  is_auto_refresh?: Id
  publish_time?: string
  view_num?: Id
  job_user_collect_count?: Id
  resume_count?: Id
  interview_count?: Id
  firm_abbreviation?: string
  firm_logo?: string
  money_area?: string
}

const { fullTime, worker, partTime, quick, shop } = JobKind
const { online, offline, review } = JobStatus

/** By `JobKind`: what it is called, and the form that edits it. */
const KINDS = new Map<number, { name: string; ink: string; form: number; activeIndex: number }>([
  [fullTime, { name: '全职', ink: '#67C23A', form: RecruitmentType.company, activeIndex: 1 }],
  [worker, { name: '全职', ink: '#67C23A', form: RecruitmentType.company, activeIndex: 2 }],
  [partTime, { name: '兼职', ink: '#409EFF', form: RecruitmentType.partTime, activeIndex: 1 }],
  [quick, { name: '兼职', ink: '#409EFF', form: RecruitmentType.storedGig, activeIndex: 1 }],
  [shop, { name: '全职', ink: '#67C23A', form: RecruitmentType.shop, activeIndex: 1 }],
])

const FILTERS: [status: number, name: string][] = [[JobStatus.all, '全部'], ...JOB_STATUSES]

const callsOf = (fair_id: Id): JobCalls => ({
  move: RecruitmentApi.delJob,
  question: '您确认要删除该职位吗？',
  shelf: {
    ask: () => RecruitmentApi.checkFirmAllCount({ type: 1 }),
    order: (job_id, pay_type, isFree) =>
      RecruitmentApi.buyPublishJobNum({
        job_id,
        pay_type,
        source: isFree ? 1 : 2,
        job_publish_type: 3,
        fair_id: isFree ? fair_id : undefined,
      }),
  },
  refresh: {
    ask: () => RecruitmentApi.checkFirmAllCount({ type: 2 }),
    free: (job_id) => RecruitmentApi.freeRefreshJob({ job_id }),
    order: (job_id, pay_type, isFree) => RecruitmentApi.buyRefreshJob({ job_id, pay_type, source: isFree ? 1 : 2 }),
  },
})

/** Whether it can be ticked, to be refreshed with others. */
const canBeChosen = ({ job_status }: ManagedJob) =>
  [online, offline, review].some((status) => status === int(job_status))

/** The jobs that an employer has posted. */
export default function AdvertiseJobManagement({ fair_id = '' }: { fair_id?: Id }) {
  const [job_type, setType] = useState(0)
  const [job_status, setStatus] = useState<number>(JobStatus.all)
  const jobs = usePagedList(
    (page, limit) => RecruitmentApi.jobManageList<ManagedJob[]>({ page, limit, job_type, job_status }),
    [job_type, job_status],
    { id: 'job_id' },
  )
  const counts = useRows(
    () => RecruitmentApi.getJobManageCount<{ job_status: Id; job_count: Id }[]>({ job_type }),
    [job_type],
    { onReturn: true },
  )
  const selection = useChosenJobs(jobs.groupList)
  const reload = () => {
    selection.clear()
    jobs.refresh()
    counts.reload()
  }
  const { refresh, takeDown, putUp, discard } = useJobDeeds(jobs, callsOf(fair_id), reload)
  const { refreshNow, refreshDaily, post } = useRefreshes(selection.chosen, reload)

  const remove = (job: ManagedJob) =>
    discard(job, () => {
      selection.drop(job)
      counts.reload()
    })
  const openResumes = ({ job_id }: ManagedJob, type: number) =>
    navigate('AdvertiseResumeList', { id: job_id, fair_id, type })

  const bar = (
    <View style={styles.bar}>
      <TopTabList
        TopTabList={tabsOf('全部', '全职', '兼职')}
        activeIndex={job_type}
        handleClick={(type) => {
          selection.clear()
          setType(type)
        }}
      />
      <View role="radiogroup" style={styles.statuses}>
        {FILTERS.map(([status, name]) => (
          <StatusChip
            key={status}
            name={name}
            count={counts.data.find((one) => isSame(one.job_status, status))?.job_count}
            isChosen={status === job_status}
            onPress={() => setStatus(status)}
          />
        ))}
      </View>
    </View>
  )

  return (
    <>
      <CardList
        {...jobs}
        bar={bar}
        _onRefresh={() => {
          selection.clear()
          counts.reload()
          jobs._onRefresh()
        }}
        draw={(job) => (
          <>
            <Line>
              {canBeChosen(job) && (
                <Pressable
                  role="checkbox"
                  aria-label={`选择${job.job_name}`}
                  aria-checked={selection.isChosen(job)}
                  hitSlop={SW(24)}
                  onPress={() => selection.toggle(job)}
                >
                  <RadioMark isChosen={selection.isChosen(job)} />
                </Pressable>
              )}
              <KindTag type={job.type} />
              <Cut style={look.cardTitle}>{job.job_name}</Cut>
              {isOne(job.is_auto_refresh) && <Tag style={card.outlinedTag}>自动刷新</Tag>}
              <Gap />
              <Text style={look.secondary}>{stateOf(job)}</Text>
              {isOne(job.off_job_type) && int(job.status) === offline && (
                <SmallButton onPress={() => appeal(job)}>
                  <Text style={[look.link, styles.appeal]}>去申诉</Text>
                </SmallButton>
              )}
            </Line>
            <Text style={look.time}>{job.publish_time}发布</Text>
            <View style={styles.figures}>
              <Figure
                title="被浏览"
                count={job.view_num}
                onPress={() => navigate('AdvertiseBrowseMeCompanyList', { type: 2 })}
              />
              <Figure title="被收藏" count={job.job_user_collect_count} />
              <Figure title="收到简历" count={job.resume_count} onPress={() => openResumes(job, 0)} />
              <Figure title="面试激请" count={job.interview_count} onPress={() => openResumes(job, 3)} />
            </View>
          </>
        )}
        drawButtons={(job) => {
          const status = int(job.job_status)
          return (
            <Deeds
              of={job}
              deeds={[
                status === online && {
                  title: t('refresh'),
                  picture: '/moxBenefits/enterprise/refresh.png',
                  run: refresh,
                },
                { title: t('edit'), picture: '/moxBenefits/enterprise/edit.png', run: edit },
                status === online && { title: t('off'), picture: '/moxBenefits/enterprise/down.png', run: takeDown },
                status === offline &&
                  !isPaid(job) && { title: t('up'), picture: '/moxBenefits/enterprise/up.png', run: putUp },
                { title: t('delete'), picture: '/moxBenefits/enterprise/del.png', run: remove },
                { title: t('share'), picture: '/zorGroup/share.png', run: share },
              ]}
            />
          )
        }}
      />
      {([JobStatus.all, online] as number[]).includes(job_status) && jobs.groupList.length > 0 && (
        <DetailBar
          buttons={[
            { title: '一键刷新', ground: color.orange, onPress: refreshNow },
            { title: '定时刷新', ground: color.ticketColor, onPress: refreshDaily },
            { title: '发布职位', onPress: post },
          ]}
        >
          <Mark isChosen={selection.isAll} onPress={selection.toggleAll}>
            <Text style={look.body}>全选</Text>
          </Mark>
        </DetailBar>
      )}
    </>
  )
}

const isPaid = (job: ManagedJob) => isPutUp(job, int(job.job_status) !== offline)

const stateOf = (job: ManagedJob) => (isPaid(job) ? '上架中' : JOB_STATUSES.get(int(job.job_status)))

const KindTag = ({ type }: { type?: Id }) => {
  const kind = KINDS.get(int(type))
  return kind && <Tag style={[styles.kind, { backgroundColor: kind.ink }]}>{kind.name}</Tag>
}

interface ChipProps {
  name: string
  count?: Id
  isChosen: boolean
  onPress(): void
}

const StatusChip = ({ name, count, isChosen, onPress }: ChipProps) => (
  <Pressable
    role="radio"
    aria-label={name}
    aria-checked={isChosen}
    style={[styles.status, isChosen && styles.chosen]}
    onPress={() => onPress()}
  >
    <Text style={[look.secondary, isChosen && styles.chosenName]}>{name}</Text>
    <CountBadge count={count} style={styles.count} />
  </Pressable>
)

const Figure = ({ title, count, onPress }: { title: string; count?: Id; onPress?(): void }) => (
  <Pressable role={onPress && 'link'} disabled={!onPress} style={styles.figure} onPress={() => onPress?.()}>
    <Text style={look.cardTitle}>{count ?? 0}</Text>
    <Text style={look.hint}>{title}</Text>
  </Pressable>
)

function edit({ job_id, type }: ManagedJob) {
  const { form = '', activeIndex = 1 } = KINDS.get(int(type)) ?? {}
  navigate('AdvertiseRecruitment', { id: job_id, type: form, activeIndex, userType: 0 })
}

const appeal = ({ job_id, type }: ManagedJob) =>
  navigate('Appeal', { type: AppealKind.job, id: job_id, position_type: type })

function share({ job_id, job_name = '', money_area = '', firm_abbreviation = '', firm_logo }: ManagedJob) {
  const title = `${firm_abbreviation}招${job_name}（${money_area}）`
  const job = { job_id, type: 2, job_name, money_area, share_link_id: 0 }
  openShareSheet({ ...jobShare(job, title, { company_name: firm_abbreviation }), des: title, imgPath: firm_logo })
}

const styles = StyleSheet.create({
  bar: { backgroundColor: color.white },
  statuses: { flexDirection: 'row', justifyContent: 'space-between', padding: SW(30), paddingTop: SW(16) },
  status: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SW(122),
    height: SH(56),
    borderRadius: SH(28),
    backgroundColor: color.inputBackground,
  },
  chosen: { backgroundColor: color.themeColor },
  chosenName: { color: color.white, fontWeight: '700' },
  count: { position: 'absolute', top: SW(-12), right: SW(-6) },
  kind: { color: color.white },
  appeal: { textDecorationLine: 'underline' },
  figures: { flexDirection: 'row', marginTop: SW(6) },
  figure: { flex: 1, alignItems: 'center', gap: SW(4), paddingVertical: SW(8) },
})
