/*
 * Draws what a job's detail page tells: `JobHead` has the title, pay and figures, `JobSections`
 * everything below. Both get the whole record and the job's kind, and the kind decides which facts
 * are shown and under which heading. Parts of the record may be missing, so sections without
 * content are mostly left out rather than drawn empty. Nothing is loaded here; the presses handled
 * here lead to the map and to the report page.
 */
import { StyleSheet, View } from 'react-native'
import { DetailPart, Facts, type Fact } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { JobItemCard, Pinned } from '@/components/cards/JobCards'
import { card, Cut, DetailLabels, Gap, joined, Line } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { VideoThumbnail } from '@/components/media/VideoThumbnail'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { JobKind, ReportKind } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne, listOf, type Id } from '@/utils/values'
import { distanceText } from '../components/distanceText'
import { FurtherJobs } from '../components/FurtherJobs'
import { JobCompanyRow } from '../components/JobCompanyRow'
import { JobListCard } from '../components/JobListCard'
import type { JobDetailRecord } from './JobDetailRecord'
import { isPartTime } from './nextStep'

interface Props {
  job: JobDetailRecord
  /** A `JobKind`. */
  kind: number
}

/**
 * Ids may be numbers or strings, so '0' and '0.00' have to count as nothing just like 0, an empty
 * string or undefined. Text that isn't a number passes, since NaN differs from 0.
 */
const isAmount = (value?: Id) => !!value && Number(value) !== 0

export function JobHead({ job, kind, isShopkeeper }: Props & { isShopkeeper: boolean }) {
  // The default keeps the head drawable for a record without `job_detail`: its fields are then
  // simply undefined.
  const { job_detail: detail = {}, shopkeeper_income } = job
  const { experience_name, education, shop_name } = detail
  // Full-time jobs tell experience and education, as "经验3年 | 学历大专"; worker and shop jobs tell the
  // shop's name. For other kinds this is false, and the line is left out.
  const note =
    kind === JobKind.fullTime
      ? joined(' | ', experience_name && `经验${experience_name}`, education && `学历${education}`)
      : (kind === JobKind.worker || kind === JobKind.shop) && shop_name
  return (
    <View style={styles.head}>
      <Line>
        {isOne(detail.is_top_info) && <Pinned />}
        <Cut lines={3} style={look.title}>
          {detail.job_name}
        </Cut>
      </Line>
      <Line>
        <Cut style={card.price}>{detail.money_area}</Cut>
        <Gap />
        {isShopkeeper && isAmount(shopkeeper_income) && (
          <Text style={[look.secondary, { color: color.orange }]}>掌柜收益：{shopkeeper_income}</Text>
        )}
      </Line>
      <Line>
        <Icon picture="/MoxAdvertise/home/updateIcon.png" width={24} />
        <Cut style={look.hint}>更新：{detail.lately_time}</Cut>
        <Icon picture="/MoxAdvertise/home/pageView.png" width={28} height={20} style={styles.views} />
        <Cut style={look.hint}>浏览：{detail.page_view}</Cut>
      </Line>
      {!!note && <Cut>{note}</Cut>}
    </View>
  )
}

export function JobSections({ job, kind, job_id }: Props & { job_id: Id }) {
  const { job_detail: detail = {}, job_deions: wanted = {}, recommend_list } = job
  const benefits = listOf(job.benefits)
  // Empty for full-time jobs, whose facts stand under 职位描述 instead; then the whole part 基本信息 is
  // left out.
  const basics = basicsOf(kind, job)
  // A cover path of a single character counts as none, and `video_pic` takes its place. Without
  // either there is no video part, even if there is a video.
  const cover =
    detail.video_cover_path && detail.video_cover_path.length > 1 ? detail.video_cover_path : detail.video_pic
  // A missing `work_address` spreads to no props at all, which `WorkPlace` takes as having no
  // distance. The recommendations are for full-time and part-time kinds only, and each of the two
  // has its own card.
  return (
    <>
      <WorkPlace {...job.work_address} />
      {basics.length > 0 && (
        <DetailPart title="基本信息">
          <Facts facts={basics} />
        </DetailPart>
      )}
      {kind === JobKind.fullTime && benefits.length > 0 && (
        <DetailPart title="福利待遇">
          <DetailLabels texts={benefits} />
        </DetailPart>
      )}
      <DetailPart title={isPartTime(kind) ? '具体要求' : '职位描述'}>
        {kind === JobKind.fullTime && (
          <Facts
            inColumns
            facts={[
              ['职能：', wanted.classify_name],
              ['招聘：', people(wanted.job_num)],
              ['到岗：', wanted.report_duty_time],
              ['年龄：', wanted.year],
              ['性别：', wanted.sex],
              ['婚况：', wanted.marital_status],
            ]}
          />
        )}
        <Text style={styles.description}>{wanted.describe}</Text>
      </DetailPart>
      {!!detail.video_path && !!cover && (
        <DetailPart title="视频介绍">
          <VideoThumbnail
            videoItem={{ file_path: detail.video_path, video_cover_pic: cover }}
            videoWidth={690}
            videoHeight={350}
          />
        </DetailPart>
      )}
      <View style={styles.company} />
      <JobCompanyRow
        companyInfo={job.company_info}
        kind={kind}
        reportTo={() => NavigationService.navigate('Report', { id: job_id, type: ReportKind.job })}
      />
      {(kind === JobKind.fullTime || isPartTime(kind)) && listOf(recommend_list).length > 0 && (
        <FurtherJobs title="相关推荐">
          {listOf(recommend_list).map((other) =>
            isPartTime(kind) ? (
              <JobListCard key={other.job_id} jobItem={other} type={JobKind.quick} />
            ) : (
              <JobItemCard key={other.job_id} jobItem={other} type={other.position_type} />
            ),
          )}
        </FurtherJobs>
      )}
    </>
  )
}

/**
 * 3 becomes "3人". For 0, which means any number, it gives false instead of "0人".
 */
const people = (count?: Id) => isAmount(count) && `${count}人`

/**
 * Picks the facts by kind. A value may be false or undefined where the record has none or the kind
 * doesn't tell it; the label stays in the array all the same, so the length says nothing about how
 * many facts have a value.
 */
function basicsOf(kind: number, { job_detail: detail = {}, job_deions: wanted = {} }: JobDetailRecord): Fact[] {
  // Worker and shop jobs share these rows, except that the region is given for workers only. The
  // education of `job_detail` goes before that of `job_deions`.
  if (kind === JobKind.worker || kind === JobKind.shop)
    return [
      ['职能：', detail.classify_name],
      ['工资：', detail.money_area],
      ['学历：', detail.education || wanted.education],
      ['性别：', wanted.sex],
      ['年龄：', wanted.year],
      ['工作地区：', kind === JobKind.worker && detail.work_address?.address],
    ]
  // The publisher is named only for `JobKind.partTime`, not for the other kinds that `isPartTime`
  // may accept.
  if (isPartTime(kind))
    return [
      ['零工类型：', wanted.job_trade],
      ['发布者：', kind === JobKind.partTime && wanted.upload],
      ['招聘人数：', people(wanted.job_num)],
      ['性别：', wanted.sex],
      ['工作时间：', wanted.work_time],
    ]
  return []
}

/** Where a job has no distance, its place isn't told either. */
function WorkPlace({ address, work_distance, lng, lat }: NonNullable<JobDetailRecord['work_address']>) {
  // The string '0' is truthy and needs a test of its own; the first one covers 0, an empty string
  // and a missing distance.
  if (!work_distance || work_distance === '0') return null
  // The coordinates go on as they came, with the address to show beside them.
  const navigate = () => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address })
  // Line breaks in the address are taken out along with the blanks around them, so "中山路 \n 12号"
  // reads "中山路12号". Blanks without a break stay.
  return (
    <DetailPart title="工作地点">
      <Line>
        <Icon picture="/home/address.png" width={28} />
        <Cut lines={2} style={[look.body, styles.address]}>
          {joined(' ', address, distanceText(work_distance)).replace(/\s*\n\s*/g, '')}
        </Cut>
        <Gap />
        <SmallButton onPress={navigate}>
          <Icon picture="/Phase2/shop/navigation.png" width={32} />
          <Text style={look.secondary}>导航</Text>
        </SmallButton>
      </Line>
    </DetailPart>
  )
}

const styles = StyleSheet.create({
  head: { gap: SW(20), padding: SW(30) },
  views: { marginLeft: SW(40) },
  address: { lineHeight: ST(40) },
  description: { ...look.body, lineHeight: ST(48) },
  company: { height: SW(16), marginTop: SW(36), backgroundColor: color.inputBackground },
})
