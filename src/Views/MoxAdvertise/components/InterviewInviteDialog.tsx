import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { Answer } from '../../../api/client/operation'
import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { PictureButton } from '../../../components/buttons/PictureButton'
import { BottomSheet } from '../../../components/dialogs/BottomSheet'
import { TextAreaField } from '../../../components/forms/TextAreaField'
import { askDay, askOption, askTime } from '../../../components/pickers/ask'
import { useOptions } from '../../../components/pickers/useOptions'
import { present } from '../../../hooks/present'
import { useAction, type Deed } from '../../../hooks/useAction'
import { useEditForm } from '../../../hooks/useEditForm'
import { useRows } from '../../../hooks/useLoad'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'

interface Job {
  id: Id
  job_name: string
}

/** Where talents are received, and by whom. */
export interface InterviewAddress {
  address_id: Id
  address_info: string
}

interface Entries {
  job?: Job
  time: string
  /** The company's first one until another is chosen. */
  address?: InterviewAddress
  remarks: string
}

/** As the server takes it. What the user has left out is empty. */
export interface Invitation {
  job_id: Id
  job_name: string
  /** The day, two blanks and the time. */
  interview_time: string
  address_id: Id
  address_info: string
  remarks: string
}

interface Question {
  user_name?: string
  /** Of the job that is meant. Without it the user chooses one. */
  jobName?: string
  /** The dialog stays until the server has taken the invitation. */
  send(invitation: Invitation): ReturnType<Deed<Answer>>
}

interface Props extends Question {
  first: Entries
  /** With the server's good answer, or with none when the user gives up. */
  onEnd(entries: Entries, answer?: Answer): void
}

/** Talents are met from eight on. In the afternoon it is too late for the same day. */
const HOURS = { opens: 8, closes: 15, notice: 2 }

function InterviewInviteDialog({ user_name = '', jobName, first, send, onEnd }: Props) {
  const [isSending, setIsSending] = useState(false)
  const addresses = useRows(() => RecruitmentApi.auditionAddressList<InterviewAddress[]>({ page: 1, limit: 1 }), [], {
    onReturn: true,
  })
  const theFirst = addresses.data.at(0)
  const { form, change, typed, submit } = useEditForm({
    empty: first,
    save({ job, time, address = theFirst, remarks }) {
      setIsSending(true)
      const invitation = {
        job_id: job?.id ?? '',
        job_name: job?.job_name ?? '',
        interview_time: time,
        address_id: address?.address_id ?? '',
        address_info: address?.address_info ?? '',
        remarks,
      }
      return send(invitation).finally(() => setIsSending(false))
    },
    after: (answer) => onEnd(form, answer),
  })
  const address = form.address ?? theFirst
  const close = () => isSending || onEnd(form)

  const act = useAction()
  const chooseTime = () =>
    act(async () => {
      const day = await askDay(HOURS)
      const time = day && (await askTime(HOURS))
      if (time) change({ time: `${day}  ${time}` })
    })
  const chooseAddress = () =>
    NavigationService.navigate('AdvertiseAddressList', {
      comeType: 1,
      callBackFn: (chosen: InterviewAddress) => change({ address: chosen }),
    })

  return (
    <BottomSheet onBack={close}>
      <PictureButton
        label="关闭"
        picture="/MoxAdvertise/home/closeIcon.png"
        width={32}
        style={styles.close}
        onPress={close}
      />
      <Text role="heading" numberOfLines={2} style={[look.heading, styles.title]}>
        邀请{user_name}参加面试
      </Text>
      <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        {jobName === undefined ? (
          <JobEntry job={form.job} choose={(job) => change({ job })} />
        ) : (
          <Entry title="面试职位：" value={jobName} />
        )}
        <Entry title="面试时间：" value={form.time} hint="请选择面试时间" link="选择时间" onPress={chooseTime} />
        <Entry
          title="联系人信息"
          value={address?.address_info}
          hint="请选择联系人完整信息"
          link="选择地址"
          onPress={chooseAddress}
        />
        <Text style={[look.secondary, styles.label]}>备注：</Text>
        <View style={styles.remarks}>
          <TextAreaField title="请输入备注内容" {...typed('remarks')} />
        </View>
        <GuardedButton title="确定" color={isSending ? color.textGrayColorTwo : undefined} uploadTo={submit} />
      </ScrollView>
    </BottomSheet>
  )
}

function JobEntry({ job, choose }: { job?: Job; choose(job: Job): void }) {
  const open = useOptions(() => RecruitmentApi.selectJobList<Job[]>(), '职位', '职位为空，发布职位再试')
  const ask = () =>
    open(async (jobs) => {
      const names = jobs.map(({ job_name }) => job_name)
      const at = await askOption('请选择', names, job?.job_name)
      if (at !== undefined) choose(jobs[at])
    })
  return <Entry title="面试职位：" value={job?.job_name} link="选择职位" onPress={ask} />
}

interface EntryProps {
  title: string
  value?: string
  hint?: string
  link?: string
  onPress?(): void
}

/** The whole row is the button. */
const Entry = ({ title, value, hint, link, onPress }: EntryProps) => (
  <Pressable role={onPress && 'button'} disabled={!onPress} style={styles.entry} onPress={() => onPress?.()}>
    <View style={styles.words}>
      <Text style={look.secondary}>{title}</Text>
      {!!(value || hint) && <Text style={value ? look.body : look.hint}>{value || hint}</Text>}
    </View>
    {!!link && <Text style={look.link}>{link}</Text>}
  </Pressable>
)

/**
 * Gives `askInvitation`, which within a deed asks for an invitation and sends it. It ends with the server's good answer, or
 * with none. What was chosen for one talent is there for the next.
 */
export function useInvitationDialog() {
  const kept = useRef<Entries>({ time: '', remarks: '' })

  return async function askInvitation(question: Question) {
    const first = kept.current
    const [entries, answer] = await present<[Entries, Answer?]>(
      (end) => <InterviewInviteDialog {...question} first={first} onEnd={(...ended) => end(ended)} />,
      [first],
    )
    kept.current = entries
    return answer
  }
}

const styles = StyleSheet.create({
  close: { position: 'absolute', zIndex: 1, top: SH(34), right: SW(30) },
  title: { marginHorizontal: SW(90), marginVertical: SH(30), textAlign: 'center' },
  form: { paddingHorizontal: SW(30), paddingBottom: SH(40) },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(24),
    minHeight: SH(110),
    paddingVertical: SH(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  words: { flex: 1, gap: SH(8) },
  label: { marginTop: SH(24), marginBottom: SH(12) },
  remarks: {
    height: SH(240),
    marginBottom: SH(32),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
})
