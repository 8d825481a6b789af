import { StyleSheet } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { Text } from '@/components/basics/Text'
import { FilledPill } from '@/components/buttons/small'
import { EmployerLine, JobHeading, openJob, unlessGone } from '@/components/cards/JobCards'
import { Cut, Gap, joined, Line } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { JobRewards, Sum, usePromotionIncome } from './rewards'
import { shareOfJob, type PromotionJob } from './shareOfJob'

/** The jobs that an activity pays for recommending. */
export default function PromontionActivity({ activity_id }: { activity_id?: Id }) {
  const income = usePromotionIncome(activity_id)
  const [filter, change] = useFilter<{ keywords?: string }>({})
  const jobs = usePagedList(
    (page, limit) => HomeApi.getJoinJobList<PromotionJob[]>({ page, limit, activity_id, ...filter.fields }),
    [activity_id, filter],
    { id: 'job_id' },
  )
  function restart() {
    income.reload()
    jobs.restart()
  }
  return (
    <CardList
      {...jobs}
      _onRefresh={restart}
      ListHeaderComponent={<JobRewards income={income} />}
      bar={<SearchBar searchTo={(keywords) => change({ keywords })} />}
      draw={(job) => <PromotionJobCard job={job} />}
    />
  )
}

const UNLIMITED = '不限'

const PromotionJobCard = ({ job }: { job: PromotionJob }) => (
  <Pressable role="link" hitSlop={PADDING} style={styles.card} onPress={() => openJob(job, job.position_type)}>
    <JobHeading job={job} />
    <Line>
      <Cut>
        {joined(
          ' | ',
          job.city_name,
          job.experience_name === UNLIMITED ? '经验不限' : job.experience_name,
          job.education === UNLIMITED ? '学历不限' : job.education,
        )}
      </Cut>
      <Gap />
      <Text style={look.time}>{job.lately_time}</Text>
    </Line>
    <EmployerLine job={job} />
    <Line style={styles.foot}>
      <Cut>
        预计收益：<Sum>￥{job.predict_income_money}</Sum>
      </Cut>
      <Gap />
      <FilledPill title="推荐职位" onPress={() => unlessGone(job, () => openShareSheet(shareOfJob(job)))} />
    </Line>
  </Pressable>
)

/** Of the card around it. */
const PADDING = SW(24)

const styles = StyleSheet.create({
  card: { gap: SW(14) },
  foot: { marginTop: SW(6), paddingTop: SW(14), borderTopWidth: SW(1), borderColor: color.borderBottomColor },
})
