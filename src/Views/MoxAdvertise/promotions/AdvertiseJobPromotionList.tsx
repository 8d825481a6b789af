import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { Cut, Gap, Line, Tag } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { useScreen } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { JobStatus } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { JOB_STATUSES } from '../codes'

interface PromotedJob {
  job_id: Id
  job_name: string
  /** A `JobStatus`. */
  status?: Id
  money_area?: string
  experience_name?: string
}

const FULL_TIME = 1

/** Asks which job is to be recommended. */
export default function AdvertiseJobPromotionList({ callBack }: { callBack?(job: PromotedJob): void }) {
  const jobs = usePagedList(
    (page, limit) =>
      RecruitmentApi.jobManageList<PromotedJob[]>({
        page,
        limit,
        job_type: FULL_TIME,
        job_status: JobStatus.online,
      }),
    [],
    { id: 'job_id' },
  )
  const { close } = useScreen()
  const pick = (job: PromotedJob) => {
    callBack?.(job)
    close()
  }
  return (
    <CardList
      {...jobs}
      draw={(job) => (
        <Pressable role="button" style={styles.job} onPress={() => pick(job)}>
          <Line>
            <Tag style={styles.place}>{jobs.groupList.indexOf(job) + 1}</Tag>
            <Cut style={look.cardTitle}>{job.job_name}</Cut>
            <Gap />
            <Text style={look.secondary}>状态：{JOB_STATUSES.get(int(job.status))}</Text>
          </Line>
          <Line>
            <Text style={look.secondary}>
              薪资：<Text style={styles.pay}>{job.money_area}</Text>
            </Text>
            <Gap />
            {!!job.experience_name && <Text style={look.secondary}>工作经验：{job.experience_name}</Text>}
          </Line>
        </Pressable>
      )}
    />
  )
}

const styles = StyleSheet.create({
  job: { gap: SW(14) },
  place: { color: color.white, backgroundColor: color.textGrayColor },
  pay: { fontWeight: '700', color: color.orange },
})
