/*
 * Shows the applications for one job, or for all jobs when no usable id is given, under one tab
 * for each stage. The chosen tab is local state that goes into `useReceived`, which loads the
 * matching rows and supplies the buttons. Cards and buttons read the stage through `stageOf` and
 * not from `resume_status`, so a remembered invitation counts before the server reports it.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { Deeds } from '@/components/buttons/Deeds'
import { card, Cut, Gap, Line, Tag } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { ResumeStage } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { openReceived, stageOf, STAGES, useReceived } from './Received'
import { ResumeCard } from './ResumeCard'

/**
 * Spreading the map yields its pairs in insertion order, so the tabs run: all, waiting, seen,
 * invited, refused. A stage added to `STAGES` gets a tab here as well.
 */
const TABS = [[ResumeStage.all, '全部'] as const, ...STAGES].map(([type_id, type_name]) => ({ type_id, type_name }))

interface Params {
  /** Of the job. Without one, or with none above 0, those for all jobs are meant. */
  id?: Id
  /** The job fair that has brought them. */
  fair_id?: Id
  /** The `ResumeStage` to begin with. */
  type?: Id
}

/** Who has applied for a job. */
export default function AdvertiseResumeList({ id, fair_id = '', type }: Params) {
  // `type` only sets the first tab; after that the state belongs to the tab bar. A missing or zero
  // `type` starts with all stages.
  const [resume_type, setType] = useState<number>(int(type) || ResumeStage.all)
  // Turns 0 or a missing id into `undefined`, which stands for all jobs: '12' stays '12', while
  // '0' becomes `undefined`.
  const job_id = int(id) > 0 ? id : undefined
  const { resumes, invite, email, refuse, discard } = useReceived(resume_type, job_id, fair_id)

  return (
    <CardList
      {...resumes}
      bar={<TopTabList TopTabList={TABS} activeIndex={resume_type} handleClick={setType} />}
      draw={(resume) => (
        <Pressable role="link" style={styles.resume} onPress={() => openReceived(resume)}>
          <Line>
            <Cut style={look.hint}>投递职位：{resume.job_name}</Cut>
            <Gap />
            <Text style={look.time}>{resume.delivery_time}</Text>
          </Line>
          <ResumeCard item={resume} />
          <Line>
            <Tag style={card.outlinedTag}>{isOne(resume.work_type) ? '白领' : '蓝领'}</Tag>
            <Cut>期待职位：{resume.hope_work}</Cut>
            <Gap />
            {/* That it was seen goes without saying: here it is. */}
            <Text style={look.secondary}>{stageOf(resume) !== ResumeStage.seen && STAGES.get(stageOf(resume))}</Text>
          </Line>
        </Pressable>
      )}
      drawButtons={(resume) => (
        <Deeds of={resume} deeds={[stageOf(resume) !== ResumeStage.invited && invite, email, refuse, discard]} />
      )}
    />
  )
}

const styles = StyleSheet.create({ resume: { gap: SW(14) } })
