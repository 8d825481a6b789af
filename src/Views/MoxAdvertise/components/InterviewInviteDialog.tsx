import { useRef, useState } from 'react'
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { useChosenAddress } from '@/components/addresses/useChosenAddress'
import type { UserAddress } from '@/components/addresses/UserAddress'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { CloseButton } from '@/components/buttons/PictureButton'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { TextAreaField } from '@/components/forms/TextAreaField'
import { askDay, askOption, askTime } from '@/components/pickers/ask'
import { useOptions } from '@/components/pickers/useOptions'
import { present } from '@/hooks/present'
import { useAction, type Deed } from '@/hooks/useAction'
import { useEditForm } from '@/hooks/useEditForm'
import { useRows } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { interviewAddress } from './interviewAddress'

interface Job {
  id: Id
  job_name: string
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

interface Form extends Omit<Invitation, 'address_id' | 'address_info'> {
  /** Where talents are received, and by whom. Without it the first of the book is meant. */
  address?: UserAddress
}

const EMPTY: Form = { job_id: '', job_name: '', interview_time: '', address: undefined, remarks: '' }

interface Question {
  user_name?: string
  /** Of the job that is meant. Without it the user chooses one. */
  jobName?: string
  /** The dialog stays until the server has taken the invitation. */
  send(invitation: Invitation): ReturnType<Deed<Answer>>
}

interface Props extends Question {
  first: Form
  /** With what was chosen, and the server's good answer unless the user gives up. */
  onEnd(chosen: Form, answer?: Answer): void
}

/** Talents are met from eight on. In the afternoon it is too late for the same day. */
const HOURS = { opens: 8, closes: 15, notice: 2 }

/** Without one the server asks for it. */
const isOver = (time: string) => Date.parse(time.replace('  ', 'T')) <= Date.now()

function InterviewInviteDialog({ user_name = '', jobName, first, send, onEnd }: Props) {
  const [isSending, setIsSending] = useState(false)
  const { form, change, typed, submit } = useEditForm({
    empty: first,
    rules: [[({ interview_time }) => !isOver(interview_time), '面试时间已过，请重新选择']],
    save({ address: _, ...entries }) {
      setIsSending(true)
      const { address_id = '', address_info = '' } = address ?? {}
      return send({ ...entries, address_id, address_info }).finally(() => setIsSending(false))
    },
    after: (answer) => onEnd(form, answer),
  })
  const load = () => RecruitmentApi.auditionAddressList<UserAddress[]>({ page: 1, limit: 1 })
  const book = useRows(load, [], { onReturn: true })
  const address: UserAddress | undefined = useChosenAddress(form.address, interviewAddress) ?? book.data.at(0)
  const close = () => isSending || onEnd(form)

  const fields = useRef<ScrollView>(null)
  const act = useAction()
  const chooseTime = () =>
    act(async () => {
      const day = await askDay(HOURS)
      const time = day && (await askTime(HOURS, day))
      if (time) change({ interview_time: `${day}  ${time}` })
    })
  const chooseAddress = () =>
    NavigationService.navigate('AdvertiseAddressList', {
      comeType: 1,
      callBackFn: (address) => change({ address }),
    })

  return (
    <BottomSheet onBack={close}>
      <CloseButton onPress={close} />
      <Text role="heading" numberOfLines={2} style={[look.heading, styles.title]}>
        邀请{user_name}参加面试
      </Text>
      <ScrollView
        ref={fields}
        contentContainerStyle={styles.form}
        keyboardShouldPersistTaps="handled"
        // The keyboard makes it lower, and is there for the last field alone.
        onLayout={() => Keyboard.isVisible() && fields.current?.scrollToEnd()}
      >
        {jobName === undefined ? (
          <JobEntry name={form.job_name} choose={({ id, job_name }) => change({ job_id: id, job_name })} />
        ) : (
          <Entry title="面试职位：" value={jobName} />
        )}
        <Entry
          title="面试时间："
          value={form.interview_time}
          hint="请选择面试时间"
          link="选择时间"
          onPress={chooseTime}
        />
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
        <GuardedButton
          title="确定"
          color={isSending ? color.textGrayColorTwo : undefined}
          disabled={!address && book.state === 'loading'}
          uploadTo={submit}
        />
      </ScrollView>
    </BottomSheet>
  )
}

function JobEntry({ name, choose }: { name: string; choose(job: Job): void }) {
  const open = useOptions(() => RecruitmentApi.selectJobList<Job[]>(), '职位', { none: '职位为空，发布职位再试' })
  const ask = () =>
    open(async (jobs) => {
      const names = jobs.map(({ job_name }) => job_name)
      const at = await askOption('请选择', names, name)
      if (at !== undefined) choose(jobs[at])
    })
  return <Entry title="面试职位：" value={name} hint="请选择面试职位" link="选择职位" onPress={ask} />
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
  const kept = useRef(EMPTY)

  return async function askInvitation(question: Question) {
    const first = kept.current
    const [chosen, answer] = await present<[Form, Answer?]>(
      (end) => <InterviewInviteDialog {...question} first={first} onEnd={(...ended) => end(ended)} />,
      [first],
    )
    kept.current = chosen
    return answer
  }
}

const styles = StyleSheet.create({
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
