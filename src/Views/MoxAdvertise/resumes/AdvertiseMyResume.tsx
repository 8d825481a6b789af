import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { DefaultButton, SignButton, SmallButton } from '@/components/buttons/small'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { AppealKind } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { RESUME_KINDS } from '../codes'
import { NewResumeButton } from './NewResumeButton'

const { navigate } = NavigationService

interface OwnResume {
  resume_id: Id
  resume_name?: string
  /** A `ResumeKind`. */
  resume_type?: Id
  is_default?: Id
  status?: Id
  off_resume_type?: Id
}

const DEFAULT = '默认简历'
const OFF = 2

/** The platform has taken it off the shelf, not its owner. */
const isTakenDown = ({ status, off_resume_type }: OwnResume) => int(status) === OFF && isOne(off_resume_type)

export default function AdvertiseMyResume() {
  const act = useAction()
  const resumes = usePagedList((page, limit) => RecruitmentApi.myResumeList<OwnResume[]>({ page, limit }), [], {
    id: 'resume_id',
  })
  const remove = useRemoval(resumes)

  const setDefault = ({ resume_id }: OwnResume) =>
    act(
      () => RecruitmentApi.addResumeIsDefault({ resume_id }),
      () => {
        for (const row of resumes.groupList) resumes.patchRow(row, { is_default: row.resume_id === resume_id ? 1 : 2 })
        toast('设置成功')
      },
    )
  const sendToEmail = ({ resume_id }: OwnResume) =>
    act(
      () => RecruitmentApi.sendEmailResume({ resume_id }),
      () => toast('发送成功'),
    )
  const discard = (resume: OwnResume) =>
    remove(
      resume,
      () => RecruitmentApi.delMyResume({ resume_id: resume.resume_id }),
      () => {
        toast('删除成功')
        emitEvent(AppEvents.UPDATE_SWITCH_IDENTITY) // it may have made the user a seeker
        if (isOne(resume.is_default)) resumes.refresh() // another may have become it
      },
    )

  return (
    <CardList
      {...resumes}
      draw={(resume) => (
        <>
          <Line>
            <Cut lines={2} style={look.cardTitle}>
              {resume.resume_name}
            </Cut>
            {isTakenDown(resume) && (
              <SmallButton onPress={() => appeal(resume)}>
                <Text style={[look.link, styles.appeal]}>申诉</Text>
              </SmallButton>
            )}
          </Line>
          {RESUME_KINDS.has(int(resume.resume_type)) && (
            <Text style={look.secondary}>简历类型：{RESUME_KINDS.get(int(resume.resume_type))}</Text>
          )}
        </>
      )}
      drawButtons={(resume) => (
        <>
          <DefaultButton
            title={DEFAULT}
            label={isOne(resume.is_default) ? DEFAULT : `设为${DEFAULT}`}
            isDefault={isOne(resume.is_default)}
            onPress={() => setDefault(resume)}
          />
          <Gap />
          <SignButton
            title="发送到邮箱"
            picture="/MoxAdvertise/user/sendEmail.png"
            onPress={() => sendToEmail(resume)}
          />
          <SignButton title={t('edit')} picture="/MoxAdvertise/user/editIcon.png" onPress={() => edit(resume)} />
          <SignButton title={t('delete')} picture="/MoxAdvertise/user/delIcon.png" onPress={() => discard(resume)} />
        </>
      )}
    >
      <NewResumeButton />
    </CardList>
  )
}

const edit = ({ resume_id, resume_type }: OwnResume) =>
  navigate('AdvertiseAddResumeTwo', { resume_id, type: resume_type })

const appeal = (resume: OwnResume) =>
  navigate('Appeal', { type: AppealKind.resume, id: resume.resume_id, info: resume })

const styles = StyleSheet.create({
  appeal: { textDecorationLine: 'underline' },
})
