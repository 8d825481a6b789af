import { StyleSheet } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { Deeds } from '@/components/buttons/Deeds'
import { Cut, Gap, joined, Line } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { JobStatus, Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { JOB_STATUSES, RecruitmentType } from '../codes'
import type { Terms } from '../components/sales'
import { isPutUp, useJobDeeds, type JobCalls } from './useJobDeeds'

interface Gig {
  job_id: Id
  job_name?: string
  /** A `Review`. */
  examine_status?: Id
  /** A `JobStatus`. It counts once the gig is approved. */
  job_status?: Id
  /** 1 on the shelf. */
  status?: Id
  region_name?: string | null
  street_name?: string | null
  classify_name?: string
  money_area?: string
  upload_time?: string
  address?: string
}

/** An answer in other words, told as the terms of a sale. */
const termsIn = (answer: Answer, count: number, price?: Id) => ({
  ...answer,
  data: { count, price } as Terms,
  list: null,
})

const callsOf = (fair_id: Id): JobCalls => ({
  move: RecruitmentApi.delQuickRecruitmentJob,
  question: '您确认要删除该求职吗？',
  shelf: {
    async ask() {
      const answer = await RecruitmentApi.userJobIsBuy<{ is_pay?: Id; money_info?: Id } | null>()
      const { is_pay, money_info } = answer.data ?? {}
      return termsIn(answer, isOne(is_pay) ? 0 : 1, money_info)
    },
    order: (job_id, pay_type) =>
      RecruitmentApi.buyPublishJobNum({ job_id, pay_type, source: 1, job_publish_type: 3, fair_id }),
    asksForNothing: true,
  },
  refresh: {
    async ask() {
      const answer = await RecruitmentApi.getPayMoneyInfo<{ refresh_position_cost?: Id } | null>()
      return termsIn(answer, 0, answer.data?.refresh_position_cost)
    },
    order: (job_id, pay_type) => RecruitmentApi.buyRefreshJob({ job_id, pay_type, source: 1 }),
    asksForNothing: true,
  },
})

/** The gigs for which the user looks for people. */
export default function AdvertiseQuickRecruitment({ fair_id = '' }: { fair_id?: Id }) {
  const gigs = usePagedList((page, limit) => RecruitmentApi.quickRecruitmentList<Gig[]>({ page, limit }), [], {
    id: 'job_id',
  })
  const { refresh, takeDown, putUp, discard } = useJobDeeds(gigs, callsOf(fair_id))

  return (
    <CardList
      {...gigs}
      draw={(gig) => (
        <>
          <Line>
            <Cut lines={2} style={look.cardTitle}>
              {gig.job_name}
            </Cut>
            <Gap />
            <Text style={[look.secondary, int(gig.examine_status) === Review.refused && styles.refused]}>
              {stateOf(gig)}
            </Text>
          </Line>
          <Line>
            <Cut lines={2}>
              {joined('  |  ', joined(' ', gig.region_name, gig.street_name, gig.classify_name), gig.money_area)}
            </Cut>
            <Gap />
            <Text style={look.time}>{gig.upload_time}</Text>
          </Line>
          {!!gig.address && <Text style={look.secondary}>详细地址：{gig.address}</Text>}
        </>
      )}
      drawButtons={(gig) => {
        const isApproved = int(gig.examine_status) === Review.approved
        const isOn = isOne(gig.status)
        const canRefresh = int(gig.job_status) === JobStatus.online && int(gig.examine_status) !== Review.waiting
        return (
          <Deeds
            of={gig}
            deeds={[
              canRefresh && { title: t('refresh'), picture: '/moxBenefits/enterprise/refresh.png', run: refresh },
              isApproved && isOn && { title: t('off'), picture: '/moxBenefits/enterprise/down.png', run: takeDown },
              canBePutUp(gig) &&
                !isPaid(gig) && { title: t('up'), picture: '/moxBenefits/enterprise/up.png', run: putUp },
              !isOn && {
                title: t('delete'),
                picture: '/moxBenefits/enterprise/del.png',
                run: discard,
              },
              isOn && { title: t('edit'), picture: '/MoxAdvertise/user/editIcon.png', run: edit },
            ]}
          />
        )
      }}
    />
  )
}

const canBePutUp = ({ examine_status, status }: Gig) => int(examine_status) === Review.approved && !isOne(status)
const isPaid = (gig: Gig) => isPutUp(gig, !canBePutUp(gig))

function stateOf(gig: Gig) {
  if (isPaid(gig)) return '上架中'
  if (int(gig.examine_status) === Review.waiting) return '审核中'
  if (int(gig.examine_status) === Review.refused) return '审核拒绝'
  const status = int(gig.job_status)
  return status === JobStatus.review ? '' : JOB_STATUSES.get(status)
}

const edit = ({ job_id }: Gig) =>
  NavigationService.navigate('AdvertiseRecruitment', {
    id: job_id,
    type: RecruitmentType.gig,
    userType: 1,
    activeIndex: 2,
  })

const styles = StyleSheet.create({ refused: { color: color.orange } })
