import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { appliedKind } from './appliedKind'

interface Interview {
  company_name: string
  audition_time: string
  audition_address: string
  linkman: string
  company_phone: string
  job_id: Id
  job_name: string
  position_type?: Id
  /** A `ResumeKind`. */
  resume_type: Id
  remarks: string
}

/** To which interviews one is invited. */
export default function AdvertiseInterview() {
  const interviews = usePagedList((page, limit) => RecruitmentApi.AuditionList<Interview[]>({ page, limit }), [])
  return <CardList {...interviews} draw={(interview) => <InterviewCard interview={interview} />} />
}

function InterviewCard({ interview }: { interview: Interview }) {
  const openJob = () =>
    NavigationService.navigate('AdvertiseJobDetail', { job_id: interview.job_id, type: appliedKind(interview) })
  return (
    <View role="article" style={styles.card}>
      <Text style={[look.body, styles.head]}>
        “<Text style={look.heading}>{interview.company_name}</Text>”邀请您参加面试
      </Text>
      <Row label="面试时间：">{interview.audition_time}</Row>
      <Row label="面试地点：">{interview.audition_address}</Row>
      <Row label="联系人：">{interview.linkman}</Row>
      <Row label="联系电话：">{interview.company_phone}</Row>
      <Pressable role="link" onPress={openJob}>
        <Row label="面试岗位：">
          <Text style={styles.job}>{interview.job_name}</Text>
        </Row>
      </Pressable>
      <Row label="备注：">{interview.remarks}</Row>
    </View>
  )
}

const Row = ({ label, children }: { label: string; children?: ReactNode }) =>
  !!children && (
    <View style={styles.row}>
      <Text style={[look.body, styles.label]}>{label}</Text>
      <Text style={[look.body, styles.value]}>{children}</Text>
    </View>
  )

const styles = StyleSheet.create({
  card: { gap: SW(16) },
  head: { lineHeight: ST(44), marginBottom: SW(8) },
  row: { flexDirection: 'row' },
  label: { minWidth: SW(150), color: color.textGrayColorTwo, lineHeight: ST(40) },
  value: { flex: 1, lineHeight: ST(40) },
  job: { color: color.themeColor, textDecorationLine: 'underline' },
})
