import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { color, look } from '@/styles'
import { ResumeStage } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { RESUME_KINDS } from '../codes'
import { recruitRows } from '../components/RecruitList'
import { appliedKind } from './appliedKind'

interface Delivery extends JobListItem {
  resume_name: string
  /** A `ResumeKind`. */
  resume_type: Id
  resume_status: Id
  log_time: string
}

/** What nobody has seen yet has no tab of its own. */
const TABS = [
  { type_id: ResumeStage.all, type_name: '全部' },
  { type_id: ResumeStage.seen, type_name: '企业已查看' },
  { type_id: ResumeStage.invited, type_name: '被邀面试' },
  { type_id: ResumeStage.refused, type_name: '已拒绝' },
]

const STATUS_WORDS: Partial<Record<number, string>> = {
  [ResumeStage.waiting]: '待处理',
  [ResumeStage.seen]: '企业已查看',
  [ResumeStage.invited]: '已邀面试',
  [ResumeStage.refused]: '已拒绝',
}

/** To which jobs one has sent a résumé, and what became of it. */
export default function AdvertiseHistory() {
  const [status, setStatus] = useState<number>(ResumeStage.all)
  const deliveries = usePagedList(
    (page, limit) => RecruitmentApi.deliveryList<Delivery[]>({ page, limit, status }),
    [status],
    { id: ({ job_id, log_time }) => `${job_id} ${log_time}` },
  )
  return (
    <>
      <TopTabList TopTabList={TABS} activeIndex={status} handleClick={setStatus} />
      <PagedList
        {...deliveries}
        skeleton={recruitRows.skeleton}
        renderList={({ item }) => <DeliveryCard delivery={item} />}
      />
    </>
  )
}

const DeliveryCard = ({ delivery }: { delivery: Delivery }) => (
  <View style={styles.delivery}>
    <View style={[card.column, card.hairline]}>
      <Line>
        <Cut style={look.cardTitle}>{delivery.resume_name}</Cut>
        <Text style={look.body}>
          {' -  '}
          {RESUME_KINDS.get(int(delivery.resume_type))}
        </Text>
        <Gap />
        <Text style={look.time}>{delivery.log_time}</Text>
      </Line>
      <Line>
        <Text style={look.hint}>当前状态</Text>
        <Gap />
        <Text style={[look.secondary, int(delivery.resume_status) === ResumeStage.invited && styles.invited]}>
          {STATUS_WORDS[int(delivery.resume_status)]}
        </Text>
      </Line>
    </View>
    <JobItemCard jobItem={delivery} type={appliedKind(delivery)} />
  </View>
)

const styles = StyleSheet.create({
  delivery: { paddingHorizontal: SW(6), borderTopWidth: SW(16), borderColor: color.inputBackground },
  invited: { color: color.orange },
})
