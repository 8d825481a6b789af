import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { DetailPart, DetailSkeleton, Facts } from '@/components/basics/DetailPart'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { FollowButton } from '@/components/buttons/FollowButton'
import { SmallButton } from '@/components/buttons/small'
import { Certified, JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import { card, Cut, DetailLabels, Gap, joined, Line } from '@/components/cards/listing'
import { Icon, Photo } from '@/components/media/Picture'
import { PictureStrip } from '@/components/media/PictureStrip'
import { RichTextView } from '@/components/media/RichTextView'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { useLoad, useRows } from '@/hooks/useLoad'
import { useShellTitle } from '@/hooks/useShellTitle'
import { useToggle } from '@/hooks/useToggle'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { FirmType } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, listOf, type Id } from '@/utils/values'
import { distanceText } from '../components/distanceText'
import { FurtherJobs } from '../components/FurtherJobs'

interface Company {
  firm_type: Id
  logo: string
  company_name: string
  is_attestation: Id
  company_quailty: string
  company_trade: string
  company_scale: string
  province_name: string
  registered_capital: string
  is_follow: Id
  address: string
  work_distance: string
  lng: Id
  lat: Id
  company_environment: string[]
  firm_abbreviation: string
  company_introduce: string
  welfare_name: string[]
  /** Shown until the whole list of its jobs has come. */
  company_other_job: JobListItem[]
}

interface Params {
  company_id: Id
  /** Whence: 1 a job or a list of companies, 2 a job fair. */
  jumpFrom?: Id
  /** The share whose link was opened. */
  log_id?: Id
}

const JOBS_TITLES: Partial<Record<number, string>> = { 1: '该公司在招职位', 2: '该公司招聘职位' }

/** A company or a shop, for whoever thinks of working there. */
export default function AdvertiseCompanyDetail({ company_id, jumpFrom, log_id }: Params) {
  const record = useLoad(
    () => RecruitmentApi.companyDetail<Company>({ company_id, ...positionNow(), log_id }),
    [company_id, log_id],
    { onReturn: true }, // its jobs lead to this page again, where it may have been followed
  )
  useFirstPosition(record.reload)
  const jobs = useRows(() => RecruitmentApi.getCompanyJobList<JobListItem[]>({ firm_id: company_id }), [company_id])
  const toggle = useToggle()

  const company = record.data
  const isEnterprise = int(company.firm_type) === FirmType.company
  useShellTitle(record.state === 'ready' ? t(isEnterprise ? 'companyInfo' : 'storeInformation') : undefined)
  const pictures = listOf(company.company_environment)
  const offers = jobs.state === 'ready' ? jobs.data : listOf(company.company_other_job)
  const { lng, lat, address } = company

  const reload = () => {
    record.reload()
    jobs.reload()
  }

  return (
    <View style={CommonStyles.container}>
      <Page {...record} reload={reload} skeleton={<DetailSkeleton />} style={styles.page}>
        <Head company={company}>
          <FollowButton
            title={isOne(company.is_follow) ? '取消关注' : '加关注'}
            isFollowed={isOne(company.is_follow)}
            onPress={() =>
              toggle(
                record,
                'is_follow',
                () => RecruitmentApi.addUserFocusFirm({ firm_id: company_id }),
                () => {},
              )
            }
          />
        </Head>
        <DetailPart title="公司地址">
          <Line>
            <Icon picture="/home/address.png" width={30} />
            <Text style={[look.body, styles.address]}>
              {address}
              {!!company.work_distance && <Text style={look.hint}> {distanceText(company.work_distance)}</Text>}
            </Text>
            <SmallButton onPress={() => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address })}>
              <Text style={look.link}>查看地图</Text>
            </SmallButton>
          </Line>
        </DetailPart>
        {isEnterprise && (
          <DetailPart title="基本信息">
            <Facts
              facts={[
                ['所在城市：', company.province_name],
                ['企业性质：', company.company_quailty],
                ['公司规模：', company.company_scale],
                ['所属行业：', company.company_trade],
                ['注册资金：', company.registered_capital],
              ]}
            />
          </DetailPart>
        )}
        {pictures.length > 0 && (
          <DetailPart title="公司环境">
            <PictureStrip title="公司环境" pictures={pictures} />
          </DetailPart>
        )}
        {!!company.firm_abbreviation && (
          <DetailPart title="企业简称">
            <Text style={look.body}>{company.firm_abbreviation}</Text>
          </DetailPart>
        )}
        {!!company.company_introduce && (
          <DetailPart title="企业简介">
            <View style={styles.richText}>
              <RichTextView richText={company.company_introduce} isHeight />
            </View>
          </DetailPart>
        )}
        {listOf(company.welfare_name).length > 0 && (
          <DetailPart title="公司福利">
            <DetailLabels texts={company.welfare_name} />
          </DetailPart>
        )}
        {offers.length > 0 && (
          <FurtherJobs title={JOBS_TITLES[int(jumpFrom)]}>
            {offers.map((job, at) => (
              <JobItemCard key={at} jobItem={job} type={job.position_type} />
            ))}
          </FurtherJobs>
        )}
      </Page>
    </View>
  )
}

const Head = ({ company, children }: { company: Partial<Company>; children: ReactNode }) => (
  <View style={[card.row, styles.head]}>
    <Photo uri={company.logo} name={company.company_name} style={styles.logo} />
    <View style={card.beside}>
      <Line>
        <Cut lines={2} style={look.heading}>
          {company.company_name}
        </Cut>
        <Certified {...company} />
      </Line>
      <Cut style={look.hint}>{joined(' | ', company.company_quailty, company.company_trade)}</Cut>
      <Line>
        <Icon picture="/MoxAdvertise/detail/identityIcon.png" width={54} height={40} />
        <Icon picture="/MoxAdvertise/detail/businessIcon.png" width={54} height={40} />
        <Gap />
        {children}
      </Line>
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: { paddingBottom: SW(40) },
  head: { padding: SW(30), paddingBottom: 0 },
  address: { flex: 1 },
  richText: { marginHorizontal: -SW(38) }, // takes back the text's own margin, a twentieth of its width
  logo: { width: SW(168), height: SW(168), borderRadius: SW(12) },
})
