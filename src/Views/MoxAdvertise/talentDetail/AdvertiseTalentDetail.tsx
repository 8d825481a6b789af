/*
 * Shows employers one résumé and lets them follow, collect, share, call, chat or invite. The
 * record comes from `useLoad`, and its `base_info` feeds the head, the title, the chat card and
 * the share. Presses on the action bar run through `press`, which asks for a login, logs the press
 * and then picks the deed. Paid deeds are left to `useTalentDeals`, which works on the same loaded
 * record and can update or reload it.
 */
import { StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import { BenefitsApi } from '@/api/BenefitsApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { DetailPart, DetailSkeleton, Facts } from '@/components/basics/DetailPart'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { FloatingContactButton } from '@/components/buttons/FloatingContactButton'
import { FollowButton } from '@/components/buttons/FollowButton'
import { OutlinedPill } from '@/components/buttons/small'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { Pinned } from '@/components/cards/JobCards'
import { Cut, Gap, joined, Line } from '@/components/cards/listing'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { Icon, Photo } from '@/components/media/Picture'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useShellTitle } from '@/hooks/useShellTitle'
import { useToggle } from '@/hooks/useToggle'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { ReportKind, ResumeKind, TakedownModule } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, listOf, type Id } from '@/utils/values'
import { ActionBarCode, isPartTimeResume, TipKind, type ActionCode } from '../codes'
import { ContactActionBar, JobActionBar } from '../components/ActionBars'
import { AntiFraudTip } from '../components/AntiFraudTip'
import { isInvited } from '../components/useInterviewInvite'
import { Resume } from './Resume'
import { shareTalent } from './shareTalent'
import type { TalentInfo, TalentRecord } from './TalentRecord'
import { useTalentDeals } from './useTalentDeals'

/**
 * `resume_id` alone is enough to open the page; the rest narrows what is asked of the server and
 * shown.
 */
interface Params {
  resume_id: Id
  /** A `ResumeKind`. Links may not know it, and then the page tells all that the server does. */
  type?: Id
  /** The résumé's delivery to the company, or the share whose link was opened. */
  log_id?: Id
  fair_id?: Id
}

/** Somebody who looks for work, for employers. */
export default function AdvertiseTalentDetail({ resume_id, type, log_id, fair_id }: Params) {
  // The raw `log_id` is sent here, whether it names a delivery or a share: which of the two it is
  // can be told just from the `resume_status` in the answer.
  const talent = useLoad(
    () => RecruitmentApi.talentDetail<TalentRecord>({ resume_id, type, log_id }),
    [resume_id, type, log_id],
    { onReturn: true }, // a card in the chat leads to this page again, where the talent may have been collected
  )
  // Until the record is there, `info` is an empty object, so its fields can be read without
  // guards. The title then gets undefined in place of a name made from nothing.
  const { base_info: info = {}, resume_status, intention_info } = talent.data
  useShellTitle(info.resume_username && `${info.resume_username}简历`)

  // A shared link names its share instead, and then the résumé may never have been delivered.
  const delivery_id = int(resume_status) ? log_id : undefined
  // The deals get `delivery_id` and not `log_id`, so that a share's id is never passed on as a
  // delivery. With `log_id` 12, a status of 3 passes 12 on, while a status of 0 passes undefined.
  const deals = useTalentDeals({ talent, resume_id, type, log_id: delivery_id, fair_id })
  const act = useAction()
  const toggle = useToggle()
  // The flags to be toggled lie one level down, in `base_info`. This view of the record puts that
  // part in `data`, where `toggle` can find them, and leaves the rest of `talent` as it is.
  const held = {
    ...talent,
    data: info,
    // Merges into the newest record and not into the one of this render, so that other changes
    // made while a request runs aren't lost.
    patch: (change: Partial<TalentInfo>) =>
      talent.update((newest) => ({ ...newest, base_info: { ...newest.base_info, ...change } })),
  }
  // Following and collecting differ just in their flag and their request; both requests name the
  // résumé by its `resume_id`.
  const mark = (flag: 'is_follow' | 'is_collect', send: typeof RecruitmentApi.addFirmFocusUser) =>
    toggle(held, flag, () => send({ resume_id }))

  // What a case returns goes back to `act`, so each one returns its deed and doesn't just start
  // it.
  const press = (code: ActionCode) =>
    act(async () => {
      // Comes before the log and the deed, so a refused login leaves no trace of the press.
      if (!(await askLogin())) return
      // The server counts every press, but only the link needs its answer.
      const logged = quietly(() => BenefitsApi.addShareLog<{ log_id?: Id }>({}))
      // `logged` is still a promise here. Waiting for it before the switch would hold up every
      // deed for an answer that just sharing uses.
      switch (code) {
        case ActionBarCode.share:
          // If the log gives no answer, `log_id` is undefined, and the link is shared with an
          // empty one.
          return shareTalent(info, { resume_id, type, log_id: (await logged)?.data?.log_id })
        case ActionBarCode.collect:
          return mark('is_collect', RecruitmentApi.addFirmCollectResume)
        case ActionBarCode.phone:
          // `call` and `invite` bring their own `act` and login check. The contact buttons beside
          // the wishes call `deals.call` directly, without passing through `press`.
          return deals.call()
        case ActionBarCode.chat:
          // The card depends on `type`: part-time résumés give the job, settlement and region,
          // while all others, those of unknown type too, give experience, education and the hoped
          // job.
          return openChat({
            fromType: ChatFromType.resume,
            id: resume_id,
            log_id: delivery_id,
            fair_id,
            message_type: 2,
            customData: cardOf(type, info),
          })
        case ActionBarCode.main:
          return deals.invite()
      }
    })
  // Shared by both bars. The job bar adds its main button itself, since that one loses its
  // `onPress` once the talent is invited.
  const bar = { is_collect: info.is_collect, handleClick: press }

  // The action bar waits for the state `ready`, as its flags and the invitation's title come from
  // the record. Work history is shown for full-time résumés and also when `type` is missing. The
  // buttons stand outside `Page`, so they are there while it loads.
  return (
    <View style={CommonStyles.container}>
      <Page {...talent} skeleton={<DetailSkeleton />} style={styles.page}>
        <Head talent={talent.data} info={info} follow={() => mark('is_follow', RecruitmentApi.addFirmFocusUser)} />
        {listOf(intention_info).map((wish, i) => (
          <DetailPart key={i} title="求职意向">
            <Facts
              facts={[
                ['结算周期：', wish.settle_name],
                ['求职岗位：', wish.job_name],
                ['到岗时间：', wish.report_duty_time],
                ['期望城市：', wish.hope_city],
                ['职位类型：', wish.job_trade],
                ['期望薪资：', wish.money_area],
                ['目前状态：', wish.current_status],
              ]}
            />
            <Line>
              <Gap />
              <OutlinedPill title="查看联系方式" onPress={deals.call} />
            </Line>
          </DetailPart>
        ))}
        {(!type || int(type) === ResumeKind.fullTime) && <Resume talent={talent.data} />}
        <AntiFraudTip
          type={TipKind.resume}
          reportTo={() => NavigationService.navigate('Report', { id: resume_id, type: ReportKind.resume })}
        />
      </Page>
      {talent.state === 'ready' &&
        (isPartTimeResume(type) ? (
          <ContactActionBar {...bar} />
        ) : (
          <JobActionBar
            {...bar}
            hidesShare={!!type}
            main={
              isInvited({ resume_id, log_id: delivery_id }, resume_status)
                ? { title: '已邀面试' }
                : { title: '邀请面试', onPress: () => press(ActionBarCode.main) }
            }
          />
        ))}
      <TakedownButton id={resume_id} module_type={TakedownModule.resume} />
      <FloatingContactButton type={3} />
    </View>
  )
}

/**
 * The pin shows if either the record or its `base_info` is flagged as top. An age is built only if
 * there is a year, as 30 gives `30岁` and a missing one would leave the unit with a stray
 * undefined. Empty lines are left out, so that the column's gap isn't doubled.
 */
const Head = ({ talent, info, follow }: { talent: Partial<TalentRecord>; info: TalentInfo; follow(): void }) => {
  const place = joined(' · ', info.living_city_name, info.living_region_name)
  return (
    <View style={styles.head}>
      <View style={styles.person}>
        <Line>
          {(isOne(talent.is_top_info) || isOne(info.is_top_info)) && <Pinned />}
          <Cut lines={2} style={look.title}>
            {info.resume_username}
          </Cut>
        </Line>
        <Cut lines={2}>
          {joined(' | ', info.sex, info.year && `${info.year}岁`, info.experience_name, info.education)}
        </Cut>
        {!!info.lately_time && (
          <Line>
            <Icon picture="/MoxAdvertise/home/gengxin.png" width={26} />
            <Cut style={look.hint}>更新：{info.lately_time}</Cut>
          </Line>
        )}
        {!!place && <Cut>{place}</Cut>}
        {!!info.time && <Text style={look.time}>{info.time}</Text>}
      </View>
      <View style={styles.side}>
        <Photo uri={info.user_pic} style={styles.avatar} />
        <FollowButton
          title={isOne(info.is_follow) ? '取消关注' : '加关注'}
          isFollowed={isOne(info.is_follow)}
          onPress={follow}
        />
      </View>
    </View>
  )
}

/** What a chat shows of the résumé. */
const cardOf = (talent_type: Id | undefined, { user_pic, resume_username, year, ...info }: TalentInfo) => ({
  user_pic,
  user_name: resume_username,
  year,
  talent_type,
  ...(int(talent_type) === ResumeKind.partTime
    ? {
        sex: info.sex,
        time_job_name: info.time_job_name,
        settle_name: info.settle_name,
        region_name: info.region_name,
      }
    : {
        experience_name: info.experience_name,
        education: info.education,
        create_time: info.create_time,
        hope_job: info.hope_job,
      }),
})

/**
 * The avatar's radius is half its side, 56 of 112, which makes it round; change them together.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: SW(140) }, // so that the contact button covers nothing at the end
  head: { flexDirection: 'row', gap: SW(24), padding: SW(30), paddingBottom: 0 },
  person: { flex: 1, gap: SW(14) },
  side: { alignItems: 'center', gap: SW(24) },
  avatar: { width: SW(112), height: SW(112), borderRadius: SW(56) },
})
