/*
 * Shows all applications to the employer across jobs, with interview times and a private note on
 * each card. The chosen tab goes into `useReceived`, which loads the rows and brings the shared
 * buttons; the note button is added here. Which buttons appear depends on the stage from
 * `stageOf`, so an application that has been answered loses the choices that no longer apply.
 * Saving a note changes just its row, while the shared deeds work on the whole list.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { Deeds } from '@/components/buttons/Deeds'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { CANCEL_OR_CONFIRM, confirm } from '@/components/dialogs/confirm'
import { sendText } from '@/components/dialogs/sendText'
import { CardList } from '@/components/lists/CardList'
import { useAction } from '@/hooks/useAction'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ResumeStage } from '@/utils/numberings'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { openReceived, stageOf, STAGES, useReceived, type Received } from './Received'
import { ResumeCard } from './ResumeCard'

/** Here the server lists what waits for an answer under `seen`. */
const TABS = [
  { type_id: ResumeStage.all, type_name: '全部' },
  { type_id: ResumeStage.seen, type_name: '待处理' },
  { type_id: ResumeStage.invited, type_name: '已邀面试' },
  { type_id: ResumeStage.refused, type_name: '不合适' },
]

/**
 * Stages still without an answer. A waiting application offers note, invite, email and refuse, but
 * not delete.
 */
const OPEN: number[] = [ResumeStage.waiting, ResumeStage.seen]
/**
 * Stages with an answer, where refusing is no longer offered. An invited or refused application
 * offers note, email and delete. A status in neither list would get both refuse and delete,
 * because each button tests its own list.
 */
const ANSWERED: number[] = [ResumeStage.invited, ResumeStage.refused]

/** 0 stands for none. */
const isTold = (time: unknown) => !!time && String(time) !== '0'

/** Who has applied for any of the employer's jobs, with what is to be kept in mind of them. */
export default function AdvertiseResumeManagement() {
  const [resume_type, setType] = useState<number>(ResumeStage.all)
  // No job id is passed, so the list covers every job of the employer.
  const { resumes, invite, email, refuse, discard } = useReceived(resume_type)

  const act = useAction()
  // Serves as the `run` of the note button, for adding and changing alike; `act` wraps the whole
  // dialog, not just the request.
  const note = (resume: Received) =>
    act(() => {
      // Handed to the dialog, which calls it with the text that was entered.
      const send = async (resume_note: string) => {
        const answer = await RecruitmentApi.addResumeNote({ log_id: resume.log_id, resume_note })
        // Writes the new note into the loaded row without fetching the list again. Any code other
        // than 200 leaves the old note on the card, and the answer goes back to the dialog either
        // way.
        if (answer.code === 200) resumes.patchRow(resume, { resume_note })
        return answer
      }
      // The dialog begins with the present note, or with an empty text where there is none, so one
      // dialog serves both adding and changing.
      const field = { first: resume.resume_note ?? '', maxLength: 500, placeholder: '500字以内' }
      return sendText('备注', send, { ...field, ...CANCEL_OR_CONFIRM })
    })

  return (
    <CardList
      {...resumes}
      bar={<TopTabList TopTabList={TABS} activeIndex={resume_type} handleClick={setType} />}
      draw={(resume) => (
        <>
          <Pressable role="link" style={styles.resume} onPress={() => openReceived(resume)}>
            <Line>
              <Cut style={look.cardTitle}>{resume.job_name}</Cut>
              <Gap />
              <Text style={[look.secondary, stageOf(resume) === ResumeStage.invited && styles.invited]}>
                {STAGES.get(stageOf(resume))}
              </Text>
            </Line>
            {isTold(resume.interview_time) && <Text style={look.secondary}>面试时间：{resume.interview_time}</Text>}
            <ResumeCard item={resume} />
            {!!resume.hope_work && <Cut>期待职位：{resume.hope_work}</Cut>}
            <Line>
              <Cut style={look.hint}>投递职位：{resume.job_name}</Cut>
              <Gap />
              <Text style={look.time}>{resume.delivery_time}</Text>
            </Line>
            {isTold(resume.invite_time) && (
              <Line>
                <Text style={look.hint}>发起邀请面试时间：</Text>
                <Gap />
                <Text style={look.time}>{resume.invite_time}</Text>
              </Line>
            )}
          </Pressable>
          {!!resume.resume_note && (
            <Pressable role="button" hitSlop={SH(10)} onPress={() => showNote(resume.resume_note!)}>
              <Text numberOfLines={2} style={styles.note}>
                备注：{resume.resume_note}
              </Text>
            </Pressable>
          )}
        </>
      )}
      drawButtons={(resume) => {
        // Worked out once per row, so that the three conditions below judge the same stage.
        const stage = stageOf(resume)
        return (
          <Deeds
            of={resume}
            deeds={[
              {
                title: resume.resume_note ? '修改备注' : '添加备注',
                picture: '/moxBenefits/enterprise/edit.png',
                run: note,
              },
              OPEN.includes(stage) && invite,
              email,
              !ANSWERED.includes(stage) && refuse,
              !OPEN.includes(stage) && discard,
            ]}
          />
        )
      }}
    />
  )
}

/**
 * The card cuts a note after two lines, so this shows it in full. The dialog has a single button
 * and nothing to decide, hence the promise is dropped with `void`.
 */
const showNote = (note: string) => void confirm(note, { name: '备注', sureText: '确定', hideCancelBtn: true })

const styles = StyleSheet.create({
  resume: { gap: SW(14) },
  invited: { color: color.orange },
  note: { ...look.secondary, lineHeight: ST(36) },
})
