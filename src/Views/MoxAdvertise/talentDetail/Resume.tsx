import { StyleSheet, View } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { joined } from '../../../components/cards/listing'
import { look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { listOf } from '../../../utils/values'
import { DetailPart, Facts, type Fact } from '../components/details'
import type { TalentRecord } from './TalentRecord'

interface Entry {
  title?: string
  time?: string
  facts: Fact[]
}

/** What somebody has done and learned. */
export function Resume({ talent }: { talent: Partial<TalentRecord> }) {
  const { assessment_self } = talent
  const work = listOf(talent.work_experience).map((job) => ({
    title: job.company_name,
    time: joined('-', job.work_start_time, job.work_end_time),
    facts: [
      ['职位：', job.job_name],
      ['岗位职责：', job.work_duty],
    ] as Fact[],
  }))
  const schools = listOf(talent.education_experience).map((school) => ({
    title: school.school_name,
    time: joined(' - ', school.education_start_time, school.education_end_time),
    facts: [['', joined(' | ', school.education, school.specialty)]] as Fact[],
  }))
  const projects = listOf(talent.project_experience).map((project) => ({
    title: project.project_name,
    time: joined(' - ', project.project_start_time, project.project_end_time),
    facts: [
      ['职位：', project.position],
      ['项目内容:', project.project_detail],
    ] as Fact[],
  }))
  const skills = listOf(talent.vocational_skills).map((skill) => ({
    title: skill.major_name,
    facts: [['掌握时间：', skill.get_time]] as Fact[],
  }))

  return (
    <>
      {work.length > 0 ? (
        <Entries title="工作经历" entries={work} />
      ) : (
        <DetailPart>
          <Text style={look.hint}>暂无工作经历</Text>
        </DetailPart>
      )}
      <Entries title="教育经历" entries={schools} />
      <Entries title="项目经历" entries={projects} />
      <Entries title="职业技能" entries={skills} />
      {!!assessment_self && (
        <DetailPart title="自我评价">
          <Text style={styles.words}>{assessment_self}</Text>
        </DetailPart>
      )}
    </>
  )
}

const Entries = ({ title, entries }: { title: string; entries: Entry[] }) =>
  entries.length > 0 && (
    <DetailPart title={title}>
      {entries.map((entry, i) => (
        <View key={i} style={styles.entry}>
          <Text style={look.cardTitle}>{entry.title}</Text>
          {!!entry.time && <Text style={look.hint}>{entry.time}</Text>}
          <Facts facts={entry.facts} />
        </View>
      ))}
    </DetailPart>
  )

const styles = StyleSheet.create({ entry: { gap: SW(8) }, words: look.body })
