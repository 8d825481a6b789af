/*
 * Lets a user object to something the platform has removed. The `type` param picks an entry of
 * `KINDS`, which says where the objection goes, how the item's card is drawn and whether its
 * record must first be loaded. `Appeal` owns the form and the submission, while `Content` fetches
 * and draws the item on its own, so a slow or failed load leaves the form usable. A type without
 * an entry ends in an empty view.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { GroupApi } from '@/api/GroupApi'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import { EmptyView, FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { HouseItemCard, HousePlaceholder, type HouseListItem } from '@/components/cards/HouseItemCard'
import { JobCallCard, JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import { card, Cut } from '@/components/cards/listing'
import { SecondhandPostCard, type SecondhandPost } from '@/components/cards/SecondhandPostCard'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { positionNow } from '@/components/place/position'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { CommonStyles, look } from '@/styles'
import { AppealKind, JobKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { RESUME_KINDS } from '@/Views/MoxAdvertise'
import { CirclePostCard, JumpType, type CirclePost } from '@/Views/MoxGroup'

interface Params {
  /** An `AppealKind`. */
  type: Id
  id: Id
  /** What was taken down, where the opener has its record. */
  info?: object
  /** Of a job: its `JobKind`. */
  position_type?: Id
  /** Of a house: its `HouseServerKind`, and its `HouseRouteKind`. */
  house_type?: Id
  houseRealType?: Id
}

/** Objects to what the platform has taken down. */
export default function Appeal(params: Params) {
  const { type, id, house_type } = params
  // The map's keys are numbers, so `type` goes through `int` first. `kind` is undefined for an
  // unknown type, and the form hook below still runs with it, hence the `kind?.` in `save`.
  const kind = KINDS.get(int(type))
  const { typed, pictures, submit } = useEditForm({
    empty: { appeal_desc: '', pics: [] as string[] },
    // Every kind gets the same set of fields, with the one id repeated under five names. The
    // pictures travel as one string: ['a.jpg', 'b.jpg'] goes out as 'a.jpg,b.jpg'.
    save: async ({ appeal_desc, pics }) =>
      kind?.appeal({
        appeal_desc,
        appeal_pics: pics.join(','),
        // Each line reads the name that it knows.
        goods_id: id,
        discuss_id: id,
        job_id: id,
        house_id: id,
        resume_id: id,
        house_type,
      }),
  })
  // Has to stay below `useEditForm`: hooks must run in the same order on every render, so no
  // return may come before them.
  if (!kind) return <EmptyView style={CommonStyles.container} />

  return (
    <View style={CommonStyles.container}>
      <Page style={styles.page}>
        <Content kind={kind} params={params} />
        <View style={styles.form}>
          <CountedTextArea title="输入意见……" maxLength={200} {...typed('appeal_desc')} />
          <Text role="heading" style={look.heading}>
            添加图片
          </Text>
          <MultiImageUploader numShow {...pictures('pics')} />
        </View>
      </Page>
      <View style={styles.foot}>
        <GuardedButton title={t('sure')} uploadTo={submit} />
      </View>
    </View>
  )
}

/** Loads by itself and quietly: the form can do without it, also when the server says that it is gone. */
function Content({ kind, params }: { kind: Kind; params: Params }) {
  const { id, info, position_type } = params
  // The `!` on `load` leans on `when`, which is false for kinds without a loader. `kind` can be a
  // dependency because the entries of `KINDS` are built once and keep their identity between
  // renders.
  const { state, data, page } = useLoad(() => quietly(() => kind.load!(id, position_type)), [kind, id, position_type], {
    when: !!kind.load,
  })
  // Where a kind has a loader, its answer alone counts and `info` is ignored, even if the opener
  // passed one.
  const record = kind.load ? data : info
  const content =
    state === 'loading' ? (
      <HousePlaceholder />
    ) : state === 'failed' ? (
      <FailedView isSmall {...page} style={styles.failed} />
    ) : (
      record && kind.draw(record as never, params)
    )
  // Without a record `content` is undefined, and then no empty frame is drawn either. For a kind
  // with `hasFrame` the style is `false`, which React Native skips.
  return content && <View style={!kind.hasFrame && styles.frame}>{content}</View>
}

interface Kind {
  appeal: typeof GroupApi.addDiscussAppeal
  /** Asks for the record that no opener has. */
  load?(id: Id, position_type?: Id): Promise<Answer<object>>
  /**
   * `never` lets each entry declare the record type that its own card needs. The price is the cast
   * in `Content`: the compiler doesn't check that a record fits its kind.
   */
  draw(record: never, params: Params): ReactNode
  /** The card has one of its own. */
  hasFrame?: boolean
}

/**
 * Goes out as `type` when goods are asked for and as `user_type` for a job.
 */
const AS_OWNER = 2

/**
 * Here the pictures come as a list, unlike in the record that the card takes; `loadGoods` bridges
 * the two.
 */
interface OwnGoods extends Omit<SecondhandPost, 'goods_pic'> {
  goods_pic?: string[]
}

/**
 * Keeps the rest of the answer, such as its code, and swaps the list of pictures for its first
 * one: ['a.jpg', 'b.jpg'] becomes 'a.jpg'.
 */
async function loadGoods(goods_id: Id) {
  const answer = await SecondHandApi.handGoodsDetailInfo<OwnGoods>({ goods_id, ...positionNow(), type: AS_OWNER })
  return { ...answer, data: { ...answer.data, goods_pic: listOf(answer.data?.goods_pic)[0] } }
}

interface OwnJob {
  job_detail?: object
  work_address?: object
  company_info?: object
}

/**
 * Flattens the three parts of the answer into the single record that the job cards read.
 */
async function loadJob(job_id: Id, type?: Id) {
  const asked = { job_id, type, ...positionNow(), log_id: '', user_type: AS_OWNER }
  const answer = await RecruitmentApi.jobDetail<OwnJob>(asked)
  const { job_detail, work_address, company_info } = answer.data ?? {}
  // Later spreads win: a field of `company_info` replaces one of the same name in the other two
  // parts, and `job_id` comes last so that the id asked for stands. Without `job_detail` the data
  // passes through as it came.
  return { ...answer, data: job_detail ? { ...job_detail, ...work_address, ...company_info, job_id } : answer.data }
}

const PART_TIME: number[] = [JobKind.partTime, JobKind.quick]

/**
 * The page's `position_type` decides on the card, not a field of the record: part-time and quick
 * jobs get `JobCallCard`, the others `JobItemCard`.
 */
function drawJob(job: JobListItem, { position_type }: Params) {
  const Card = PART_TIME.includes(int(position_type)) ? JobCallCard : JobItemCard
  return <Card jobItem={job} type={position_type} />
}

/**
 * A type that `RESUME_KINDS` doesn't know drops the second line and leaves the name alone.
 */
function drawResume({ resume_name, resume_type }: { resume_name?: string; resume_type?: Id }) {
  const kind = RESUME_KINDS.get(int(resume_type))
  return (
    <View style={card.column}>
      <Cut lines={2} style={look.cardTitle}>
        {resume_name}
      </Cut>
      {kind && <Text style={look.secondary}>简历类型：{kind}</Text>}
    </View>
  )
}

/**
 * Only goods and jobs have a loader. For circle posts, houses and résumés the card depends on the
 * `info` of the opener; without it the form stands alone.
 */
const KINDS = new Map<number, Kind>([
  [
    AppealKind.secondHand,
    {
      appeal: SecondHandApi.addGoodsAppeal,
      load: loadGoods,
      draw: (goods: SecondhandPost) => (
        <SecondhandPostCard content={goods} goods_type={goods.goods_type} removeShodow width={684} />
      ),
    },
  ],
  [
    AppealKind.circlePost,
    {
      appeal: GroupApi.addDiscussAppeal,
      draw: (post: CirclePost) => <CirclePostCard groupInfo={post} jumpType={JumpType.navigate} />,
      hasFrame: true,
    },
  ],
  [AppealKind.job, { appeal: RecruitmentApi.addJobAppeal, load: loadJob, draw: drawJob }],
  [
    AppealKind.house,
    {
      appeal: HouseAgencyApi.addHouseAppeal,
      // The card takes `houseRealType`, while the objection carries `house_type`; the two use
      // different numberings and can't stand in for each other. The `!` checks nothing at run
      // time, so whoever opens the page for a house has to pass it.
      draw: (house: HouseListItem, { houseRealType }) => <HouseItemCard content={house} type={houseRealType!} />,
    },
  ],
  [AppealKind.resume, { appeal: RecruitmentApi.addResumeAppeal, draw: drawResume }],
])

const styles = StyleSheet.create({
  page: { paddingVertical: SW(30) },
  frame: { ...card.frame, marginHorizontal: SW(30), marginBottom: SW(30), overflow: 'hidden' },
  failed: { paddingVertical: SH(60) },
  form: { gap: SH(24), paddingHorizontal: SW(30) },
  foot: { paddingVertical: SH(20) },
})
