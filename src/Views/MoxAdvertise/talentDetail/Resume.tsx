/*
 * Lists a résumé's jobs, schools, projects and skills, and then the person's own assessment. The
 * helpers from `resumeEntries` turn each part of the record into entries of one shape, so
 * `Entries` can show them all alike.
 */
import { StyleSheet, View } from 'react-native'
import { DetailPart } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { EntryTexts, projectsOf, schoolsOf, skillsOf, workOf, type ResumeEntry } from '../components/resumeEntries'
import type { TalentRecord } from './TalentRecord'

/** What somebody has done and learned. */
export function Resume({ talent }: { talent: Partial<TalentRecord> }) {
  const { assessment_self } = talent
  // Kept in a variable because it is used twice: its length chooses between the list and the hint.
  // Work is the one part whose absence is told; the others just vanish.
  const work = workOf(talent)
  return (
    <>
      {work.length > 0 ? (
        <Entries title="工作经历" entries={work} />
      ) : (
        <DetailPart>
          <Text style={look.hint}>暂无工作经历</Text>
        </DetailPart>
      )}
      <Entries title="教育经历" entries={schoolsOf(talent)} />
      <Entries title="项目经历" entries={projectsOf(talent)} />
      <Entries title="职业技能" entries={skillsOf(talent)} />
      {!!assessment_self && (
        <DetailPart title="自我评价">
          <Text style={styles.words}>{assessment_self}</Text>
        </DetailPart>
      )}
    </>
  )
}

/**
 * Without entries this gives false, which React renders as nothing, so no title stands alone. The
 * index serves as key because entries are only shown here, not moved or edited.
 */
const Entries = ({ title, entries }: { title: string; entries: ResumeEntry[] }) =>
  entries.length > 0 && (
    <DetailPart title={title}>
      {entries.map((entry, i) => (
        <View key={i} style={styles.entry}>
          <EntryTexts {...entry} />
        </View>
      ))}
    </DetailPart>
  )

const styles = StyleSheet.create({ entry: { gap: SW(8) }, words: look.body })
