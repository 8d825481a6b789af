import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { JoinedButtons } from '@/components/buttons/JoinedButtons'
import { SignButton } from '@/components/buttons/small'
import { Wage } from '@/components/cards/JobCards'
import { card, Cut, Gap, joined, Line, Tag } from '@/components/cards/listing'
import { confirm, confirmDeletion } from '@/components/dialogs/confirm'
import { CardList } from '@/components/lists/CardList'
import { Photo } from '@/components/media/Picture'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { useScreen } from '@/hooks/useScreen'
import { useToggle } from '@/hooks/useToggle'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { ResumeKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { RESUME_KINDS } from '../codes'

const { navigate } = NavigationService

interface GigResume {
  resume_id: Id
  /** `ResumeKind.partTime`, or else `quick`. */
  resume_type?: Id
  user_pic?: string
  username?: string
  money_area?: string
  sex?: string
  age?: Id
  time_job_name?: string
  settle_name?: string
  /** 1 on the shelf, 2 off it. */
  status?: Id
}

const SHELF = new Map([
  [1, t('up')],
  [2, t('off')],
])
const DELETED = -1

interface Params {
  /** The user comes from a job that asks for a résumé on the shelf. */
  isJobDetail?: boolean
}

/** Résumés for part-time work and quick jobs. Employers can be reached with one on the shelf; one off it can be deleted. */
export default function AdvertiseQuickJobMan({ isJobDetail }: Params) {
  const { close, forget } = useScreen()
  const resumes = usePagedList((page, limit) => RecruitmentApi.getPartTimeList<GigResume[]>({ page, limit }), [], {
    id: 'resume_id',
  })
  const toggle = useToggle()
  const remove = useRemoval(resumes)

  const offerReturn = async () =>
    (await confirm('是否返回职位详情？', { sureText: '确定', cancleText: '取消' })) ? close() : forget(['isJobDetail'])
  const changeShelf = (resume: GigResume) =>
    toggle(
      { data: resume, patch: (change) => resumes.patchRow(resume, change), reload: resumes.refresh },
      'status',
      (status) => RecruitmentApi.delMyResume({ resume_id: resume.resume_id, status }),
      (isOn, { msg }) => {
        toast(msg)
        if (isOn && isJobDetail) void offerReturn()
      },
    )
  const discard = (resume: GigResume) =>
    remove(
      resume,
      async () =>
        (await confirmDeletion('您确认要删除该求职吗？')) &&
        RecruitmentApi.delMyResume({ resume_id: resume.resume_id, status: DELETED }),
      ({ msg }) => {
        toast(msg)
        emitEvent(AppEvents.UPDATE_SWITCH_IDENTITY) // it may have made the user a seeker
      },
    )

  return (
    <CardList
      {...resumes}
      draw={(resume) => (
        <>
          <Line style={styles.wrapping}>
            <Line style={styles.who}>
              <Photo uri={resume.user_pic} style={styles.avatar} />
              <Cut style={look.cardTitle}>{resume.username}</Cut>
              <Tag style={[card.outlinedTag, styles.kind]}>{RESUME_KINDS.get(int(resume.resume_type))}</Tag>
            </Line>
            {!!resume.money_area && (
              <Cut style={look.hint}>
                期望：<Wage>{resume.money_area}</Wage>
              </Cut>
            )}
          </Line>
          <Cut>{joined('  |  ', resume.sex, resume.age && `${resume.age}岁`)}</Cut>
          <Line style={styles.wrapping}>
            {!!resume.time_job_name && <Cut>期待职位：{resume.time_job_name}</Cut>}
            {!!resume.settle_name && <Cut>结算方式：{resume.settle_name}</Cut>}
          </Line>
        </>
      )}
      drawButtons={(resume) => (
        <>
          <Text style={look.secondary}>{SHELF.get(int(resume.status))}</Text>
          <Gap />
          <SignButton
            title={t(isOne(resume.status) ? 'off' : 'up')}
            picture={`/moxBenefits/enterprise/${isOne(resume.status) ? 'down' : 'up'}.png`}
            onPress={() => changeShelf(resume)}
          />
          {isOne(resume.status) ? (
            <SignButton title={t('edit')} picture="/MoxAdvertise/user/editIcon.png" onPress={() => edit(resume)} />
          ) : (
            <SignButton title={t('delete')} picture="/moxBenefits/enterprise/del.png" onPress={() => discard(resume)} />
          )}
        </>
      )}
    >
      <JoinedButtons
        style={styles.add}
        buttons={[
          { title: '+ 零工简历', ground: color.ticketColor, onPress: () => add(ResumeKind.quick) },
          { title: '+ 兼职简历', onPress: () => add(ResumeKind.partTime) },
        ]}
      />
    </CardList>
  )
}

const edit = ({ resume_id, resume_type }: GigResume) =>
  navigate('AdvertiseAddResumeWhite', { resume_id, type: resume_type })

/** The form then leads back here. */
const add = (type: number) => navigate('AdvertiseAddResumeWhite', { type, sourceType: 1, KX_Key_From: 1 })

const styles = StyleSheet.create({
  // What doesn't fit beside the other stands below it.
  wrapping: { flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SW(10) },
  who: { flexShrink: 1 },
  avatar: { width: SW(56), height: SW(56), borderRadius: SW(28) },
  kind: { color: color.themeColor, borderColor: color.themeColor },
  add: { width: SW(520), height: SH(64) },
})
