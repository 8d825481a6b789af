/*
 * Draws jobs for lists in two forms: `JobItemCard`, which opens the job, and `JobCallCard`, which
 * also offers a button to call the poster. Both take their layout from `useOpenLayout` and share
 * `Poster` for the line about the employer. Presses go to a callback where the caller passes one,
 * else to the job's detail page. `unlessGone` stands before that page in `openJob` and is
 * exported, as are the heading, the employer line and the small marks, for use elsewhere.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { JobKind, Review } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, listOf, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { SmallButton } from '../buttons/small'
import { Icon } from '../media/Picture'
import { playReallyCall } from '../modules/ModuleHelpers'
import { card, Cut, Gap, joined, Line, Marker, Pill, Tag, useOpenLayout } from './listing'

export interface JobListItem {
  /**
   * The one field a job must have; the handlers and the detail page are given it to identify the
   * job.
   */
  job_id: Id
  position_type?: Id
  job_name?: string
  money_area?: string
  city_name?: string
  region_name?: string
  address?: string
  experience_name?: string | null
  education?: string | null
  lately_time?: string
  upload_time?: string
  benefits?: string[]
  company_name?: string
  /** Who has posted it as a person. */
  username?: string
  firm_name?: string
  /** 0 where a person has posted it. */
  firm_id?: Id
  /** 1 an enterprise, 2 a shop. */
  firm_type?: Id
  is_attestation?: Id
  /** Pinned, and marked before the title. */
  is_top_info?: Id
  /** Pinned, and marked after the company unless the title says so. */
  sort?: Id
  share_cover_pic?: string
  shopkeeper_income?: Id
  /** 0 and 1 open, 2 taken down, else deleted. */
  job_status?: Id
  /**
   * Comes before `company_phone` when calling. With neither number, `JobCallCard` has no call
   * button.
   */
  phone?: string
  company_phone?: string
}

interface Job {
  jobItem: JobListItem
  /** A `JobKind`. */
  type?: Id
}

interface ItemProps extends Job {
  isHome?: boolean
  /** In design units. */
  maxWidth?: number
  /**
   * The shopkeeper's income is shown only while this equals `Review.approved`.
   */
  shopkeeper_examine_status?: Id
  /** In place of opening the job. */
  jumpDetail?(job_id: Id, type?: Id): void
}

/**
 * The one closed status with its own wording; in `unlessGone` the others above 1 are told as
 * deleted.
 */
const TAKEN_DOWN = 2

export function JobItemCard({
  jobItem: job,
  type,
  isHome,
  maxWidth,
  shopkeeper_examine_status,
  jumpDetail,
}: ItemProps) {
  const isOpen = useOpenLayout(isHome)
  // The line of facts needs an experience or an education that is neither null nor undefined; a
  // city alone does not bring it up. An empty string counts as present here, but adds no caption
  // of its own.
  const { city_name, experience_name, education } = job
  // Benefits are for full-time jobs; any other type gets an empty list, and with it no row.
  const benefits = int(type) === JobKind.fullTime ? listOf(job.benefits) : []
  // The income may be text, and "0.00" is truthy, so it is also compared as a number: "0.00"
  // becomes 0 and hides the line, "12.50" shows it. Words that are no number become NaN, which
  // differs from 0, and are shown.
  const earns =
    int(shopkeeper_examine_status) === Review.approved && !!job.shopkeeper_income && Number(job.shopkeeper_income) !== 0

  // A caller's `jumpDetail` is called at once, whatever the job's status. The check for jobs that
  // are gone belongs to `openJob`, so a caller who wants it too must wrap its own deed in
  // `unlessGone`.
  const open = () => (jumpDetail ? jumpDetail(job.job_id, type) : openJob(job, type))

  return (
    <Pressable role="link" style={[card.column, card.hairline, !!maxWidth && { width: SW(maxWidth) }]} onPress={open}>
      <JobHeading job={job} isOpen={isOpen} />
      <Line>
        {(experience_name ?? education ?? null) !== null && (
          <Cut>
            {joined(' | ', city_name, experience_name && `经验${experience_name}`, education && `学历${education}`)}
          </Cut>
        )}
        <Gap />
        <Text style={look.time}>{job.lately_time}</Text>
      </Line>
      {benefits.length > 0 && (
        <Line style={styles.wrapping}>
          {benefits.map((text, i) => (
            <Tag key={i}>{text}</Tag>
          ))}
        </Line>
      )}
      <EmployerLine job={job} hasBadge={isOpen} />
      {earns && <Cut style={[look.secondary, styles.income]}>掌柜收益：{job.shopkeeper_income}</Cut>}
    </Pressable>
  )
}

/** Who wants to do something with a job that is gone learns that instead. */
export function unlessGone({ job_status }: JobListItem, deed: () => void) {
  // A falsy status counts as open, just as 1 does, and runs the deed. 2 gives a toast with "下架",
  // and 3 one with "删除"; in both cases the deed is not run.
  const status = int(job_status)
  if (!status || status === 1) deed()
  else toast(`该职位已${status === TAKEN_DOWN ? '下架' : '删除'}`)
}

export const openJob = (job: JobListItem, type?: Id) =>
  unlessGone(job, () => {
    // City, experience and education travel along with the id as route parameters, taken from the
    // list item.
    const { job_id, city_name, experience_name, education } = job
    NavigationService.navigate('AdvertiseJobDetail', { job_id, type, city_name, experience_name, education })
  })

/** What a job is and what it pays. */
export const JobHeading = ({ job, isOpen }: { job: JobListItem; isOpen?: boolean }) => (
  <Line>
    <Marker uri={job.share_cover_pic} />
    {isOne(job.is_top_info) && <Pinned />}
    <Cut lines={isOpen ? 1 : 2} style={[look.heading, !isOpen && styles.title]}>
      {job.job_name}
    </Cut>
    {isOpen && <Icon picture="/home/News/quanzhi.png" width={60} height={30} />}
    <Gap />
    <Text numberOfLines={3} style={[card.price, styles.pay]}>
      {job.money_area}
    </Text>
  </Line>
)

/** Whose job it is, if there is anything to tell. */
export function EmployerLine({ job, hasBadge }: { job: JobListItem; hasBadge?: boolean }) {
  // `JobHeading` already marks a job with `is_top_info` of 1, so the mark is left out here to keep
  // it from appearing twice. Certification or this pin is enough to keep the line where the
  // company has no name.
  const isPinned = isOne(job.sort) && !isOne(job.is_top_info)
  if (!job.company_name && !isOne(job.is_attestation) && !isPinned) return null
  return (
    <Line>
      <Poster job={job} hasBadge={hasBadge} />
      {isPinned && <Pinned />}
    </Line>
  )
}

export interface CallableJob extends Job {
  /** In place of opening the job. */
  jumpPartTimeJob?(job_id: Id, type?: Id): void
}

/**
 * `canWarp` stays with the card, and the rest of the props go on to `openCallable` as they are.
 */
interface CallProps extends CallableJob {
  /** For narrow places: the title's row wraps, and the address has no region. */
  canWarp?: boolean
}

/** A part-time or quick job, whose poster can be called from the list. */
export function JobCallCard({ canWarp, ...props }: CallProps) {
  // The argument is fixed, so this card asks for its layout as if it stood on a home wherever it
  // is used.
  const isOpen = useOpenLayout(true)
  const { jobItem: job } = props
  // The region comes before the address, with the city in its place when there is no region. With
  // `canWarp` that part is `false` and the address stands for itself.
  const address = joined(isOpen ? '' : '-', !canWarp && (job.region_name || job.city_name), job.address)

  // Time and call button change places between the layouts: the open one has the time under the
  // title and the button beside the poster, the other the time beside the poster and the button
  // after the address. The last row therefore needs `job.address` in the open layout, but an
  // address or a number to call in the other.
  const time = <Text style={look.time}>{job.upload_time}</Text>
  const call = (job.phone || job.company_phone) && (
    <CallButton job={job}>
      {isOpen ? <Icon picture="/home/News/phone2x.png" width={48} /> : <Pill>拨打电话</Pill>}
    </CallButton>
  )
  return (
    <Pressable role="link" style={[card.column, card.hairline]} onPress={() => openCallable(props)}>
      <Line style={canWarp && styles.wrapping}>
        <Marker uri={job.share_cover_pic} />
        <Cut style={[look.heading, !isOpen && !canWarp && { maxWidth: SW(320) }]}>{job.job_name}</Cut>
        {isOpen && <Icon picture="/home/News/jianzhi.png" width={60} height={30} />}
        <Gap />
        <Wage>{job.money_area}</Wage>
      </Line>
      {isOpen ? (
        time
      ) : (
        <Cut>
          {joined(' | ', `经验${job.experience_name || '不限'}`, `学历${job.education || '不限'}`, job.city_name)}
        </Cut>
      )}
      <Line>
        <Poster job={job} hasBadge={isOpen} />
        {isOpen ? call : time}
      </Line>
      {!!(isOpen ? job.address : address || call) && (
        <Line>
          <Cut style={look.hint}>{address}</Cut>
          <Gap />
          {!isOpen && call}
        </Line>
      )}
    </Pressable>
  )
}

/**
 * Sends just the id and the type to the detail page, whereas `openJob` adds city, experience and
 * education.
 */
export const openCallable = ({ jobItem: { job_id }, type, jumpPartTimeJob }: CallableJob) =>
  jumpPartTimeJob ? jumpPartTimeJob(job_id, type) : NavigationService.navigate('AdvertiseJobDetail', { job_id, type })

/**
 * The label is given separately because the child may be a picture without words. The button lies
 * inside a card that is pressable itself.
 */
export const CallButton = ({ job, children }: { job: JobListItem; children: ReactNode }) => (
  <SmallButton label="拨打电话" onPress={() => playReallyCall(job.phone || job.company_phone)}>
    {children}
  </SmallButton>
)

/** A sum, or words such as "面议". */
export const Wage = ({ children }: { children?: string }) => (
  <Text numberOfLines={1} style={[card.price, styles.pay]}>
    {/^\d/.test(children ?? '') && <Text style={card.yuan}>￥</Text>}
    {children}
  </Text>
)

export const Pinned = () => <Tag style={card.orangeTag}>置顶</Tag>

/** The badge of a certified company, after its name. */
export const Certified = ({ is_attestation }: { is_attestation?: Id }) =>
  isOne(is_attestation) && <Icon picture="/MoxAdvertise/home/attestationIcon.png" width={28} />

/**
 * Ends with a `Gap`, so callers put what belongs at the other end of the row, such as a time or a
 * pin, straight after it.
 */
function Poster({ job, hasBadge }: { job: JobListItem; hasBadge?: boolean }) {
  // A `firm_id` of 0 decides first, whatever the firm's type. Otherwise the type less one is the
  // index: 1 gives "企业", 2 gives "店铺", and any other number falls outside the list, so no badge is
  // drawn.
  const badge = int(job.firm_id) === 0 ? '个人' : ['企业', '店铺'][int(job.firm_type) - 1]
  return (
    <>
      {hasBadge && badge && <Tag style={card.outlinedTag}>{badge}</Tag>}
      <Cut>{job.company_name}</Cut>
      <Certified {...job} />
      <Gap />
    </>
  )
}

/**
 * `pay` does not shrink but is held to half the row, so a long wage can't push the title out. Its
 * font size is set again because `card.price` stands before it in the list.
 */
const styles = StyleSheet.create({
  title: { maxWidth: SW(350) },
  pay: { flexShrink: 0, maxWidth: '50%', fontSize: look.body.fontSize, textAlign: 'right' },
  wrapping: { flexWrap: 'wrap', rowGap: SW(10) },
  income: { color: look.price.color },
})
