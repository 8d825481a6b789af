import { useEffect, useEffectEvent, useRef, useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { AgreementTick, type ReadFlag } from '@/components/agreement/AgreementTick'
import { DetailPart, DetailSkeleton, Facts } from '@/components/basics/DetailPart'
import { Page, type PageHandle } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { Cut, joined, Line } from '@/components/cards/listing'
import { confirm } from '@/components/dialogs/confirm'
import { TextPanel } from '@/components/forms/TextPanel'
import { Photo } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useRemoval } from '@/hooks/useRemoval'
import { useKept, useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { track } from '@/store/track'
import { look } from '@/styles'
import { ResumeKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { CompletenessPanel, isComplete, type Completeness } from '../components/CompletenessPanel'
import type { ResumeEntry } from '../components/resumeEntries'
import type { ResumeInfo, ResumeRecord } from '../components/ResumeRecord'
import { sectionsOf, type ResumeSection } from './resumeSections'
import { EditButton, OPTIONAL, SectionPart } from './SectionPart'

const { navigate } = NavigationService

interface OwnInfo extends ResumeInfo {
  marry_status?: string
  political_name?: string
  /** Where they are registered. */
  old_province_name?: string
  old_city_name?: string
}

interface OwnResume extends ResumeRecord<OwnInfo>, Completeness {
  is_talent_pool: Id
}

interface Params {
  resume_id: Id
  /** A `ResumeKind`. */
  type?: Id
  /** 1: it has only just been begun. */
  isAdd?: Id
  /** Leads to what is missing, from one gap to the next. */
  isScroll?: boolean
  KX_Key_From?: Id
}

/** The user's own résumé: all that it says, what is still missing, and its publishing. */
export default function AdvertiseAddResumeTwo(props: Params) {
  const { resume_id, type = ResumeKind.fullTime, isAdd, isScroll, KX_Key_From = '2' } = props
  const resume = useLoad(
    () => RecruitmentApi.resumeDetail<OwnResume>({ type, resume_id, user_type: 2 }),
    [type, resume_id],
    { onReturn: true },
  )
  const { base_info = {}, is_talent_pool } = resume.data
  // What was typed counts, also nothing.
  const [typed, setTyped] = useState<string>()
  useKept(typed !== undefined)
  const self_evaluate = typed ?? resume.data.assessment_self ?? ''
  const [is_read, setIsRead] = useState<ReadFlag>(1)

  const kind = int(type)
  const sections = sectionsOf(kind).map((section) => ({ ...section, entries: section.entriesOf(resume.data, kind) }))
  const isEvaluated = !!resume.data.assessment_self
  const gap = sections.find(({ entries }) => !entries.length)?.title ?? (isEvaluated ? BASE : EVALUATION)
  const page = useRef<PageHandle>(null)
  const gapPart = useRef<View>(null)
  const showGap = () => page.current?.scrollToPart(gapPart.current)
  const leadOn = useEffectEvent(() => isScroll && !isComplete(resume.data) && showGap())
  useEffect(() => void leadOn(), [resume.state, gap])

  const takeOut = useRemoval({ removeRow: resume.reload, refresh: resume.reload })
  const discard = (entry: ResumeEntry, remove: ResumeSection['remove']) =>
    takeOut(
      entry,
      async () =>
        (await confirm('是否删除？', { name: '温馨提示', cancleText: '取消', sureText: '确认' })) &&
        remove({ id: entry.id! }),
      ({ msg }) => toast(msg),
    )
  const act = useAction()
  const { close } = useScreen()
  const publish = () => {
    const wishes = listOf(resume.data.intention_info)
    if (is_read !== 1) return toast('请阅读并同意求职信息发布协议！')
    if (!wishes.length) {
      showGap()
      return toast('请填写求职意向！')
    }
    const pool = int(isAdd) || int(is_talent_pool) || 1
    act(
      () => RecruitmentApi.uploadResumeTo({ resume_id, self_evaluate, is_talent_pool: pool }),
      ({ msg }) => {
        track('KX_Event_ScendResume', {
          KX_Key_ResumeID: String(resume_id),
          KX_Key_ResumeType: '全职',
          KX_Key_DesiredPosition: wishes.map(({ job_name = '' }) => `${job_name}、`).join(''),
          KX_Key_From: String(KX_Key_From),
        })
        toast(msg)
        close()
      },
    )
  }

  return (
    <Page ref={page} {...resume.page} skeleton={<DetailSkeleton />} style={styles.page}>
      <CompletenessPanel of={resume.data} title="简历信息完善度" reason="HR会认真阅读你的简历" improve={showGap} />
      <BaseInfo
        ref={gap === BASE ? gapPart : null}
        info={base_info}
        isFullTime={kind === ResumeKind.fullTime}
        edit={() => navigate('AdvertiseAddResumeWhite', { resume_id, type })}
      />
      {sections.map(({ title, entries, most, form, remove }) => (
        <SectionPart
          key={title}
          ref={gap === title ? gapPart : null}
          title={title}
          entries={entries}
          most={most}
          edit={(entry) => navigate(form, { resume_id, type, id: entry?.id, ...entry?.handed })}
          remove={(entry) => discard(entry, remove)}
        />
      ))}
      <DetailPart ref={gap === EVALUATION ? gapPart : null} title={EVALUATION} hint={OPTIONAL}>
        <TextPanel
          placeholder="请填写评价内容......"
          value={self_evaluate}
          getText={({ nativeEvent }) => setTyped(nativeEvent.text)}
        />
        <AgreementTick title="求职信息发布协议" comeType={4} is_read={is_read} readFn={setIsRead} />
        <GuardedButton title="发布" uploadTo={publish} />
      </DetailPart>
    </Page>
  )
}

/** Parts that are no list. */
const BASE = '基本信息'
const EVALUATION = '自我评价'

interface BaseProps {
  ref: Ref<View>
  info: OwnInfo
  isFullTime: boolean
  edit(): void
}

const BaseInfo = ({ ref, info, isFullTime, edit }: BaseProps) => {
  const person = [info.sex, info.year && `${info.year}岁`]
  const standing = isFullTime
    ? [info.education, info.experience_name, info.marry_status, info.political_name]
    : [...person, info.education]
  return (
    <View ref={ref} style={styles.base}>
      <View style={styles.words}>
        <Line style={styles.name}>
          <Cut lines={2} style={look.title}>
            {info.user_name}
          </Cut>
          {isFullTime && <Text style={look.secondary}>{joined('  ', ...person)}</Text>}
          <EditButton onPress={edit} />
        </Line>
        <Text style={look.secondary}>{joined(' | ', ...standing)}</Text>
        <Facts
          facts={[
            ['电话：', info.user_phone],
            ['户籍：', !isFullTime && joined('·', info.old_province_name, info.old_city_name)],
            ['现居：', info.living_city_name && joined('·', info.living_city_name, info.living_region_name)],
          ]}
        />
      </View>
      {!!info.user_pic && <Photo uri={info.user_pic} style={styles.picture} />}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: SH(60) },
  words: { flex: 1, gap: SW(14) },
  base: { flexDirection: 'row', gap: SW(24), padding: SW(30), paddingBottom: 0 },
  name: { columnGap: SW(20) },
  picture: { width: SW(112), height: SW(112), borderRadius: SW(56) },
})
