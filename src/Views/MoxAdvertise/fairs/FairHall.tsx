/*
 * Shows in two columns whom the viewer can meet at a fair, below banners, tabs and a search bar.
 * The viewer's role fixes the side, which goes into the request and marks the active tab. Each row
 * that comes back is drawn as a seeker or a company, depending on whether it has a `resume_id`.
 * Both kinds of card share `HallCard`, which opens the details on a press and starts a chat from
 * its button.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { TopTabList } from '@/components/bars/tabs'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { Cut, joined, Pill } from '@/components/cards/listing'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { PagedList } from '@/components/lists/PagedList'
import { BannerSwiper, type Banner } from '@/components/media/BannerSwiper'
import { Photo } from '@/components/media/Picture'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { isPartTimeResume } from '../codes'
import { refusedContact, type Recruit } from '../components/useRecruitIdentity'

interface Exhibitor {
  firm_id: Id
  firm_name?: string
  logo?: string
  /** The names of jobs that it offers. */
  job_position_first?: string[]
  job_num?: Id
}

interface Seeker {
  resume_id: Id
  /** A `ResumeKind`. */
  resume_type?: Id
  username?: string
  user_name?: string
  user_pic?: string
  job_name?: string
  sex?: string
  age?: Id
  education?: string
  experience_name?: string
}

/**
 * These numbers serve as the request's `type`, as the tabs' ids and as the index of the active
 * tab. The order of `TABS` therefore has to follow them: companies at 0, seekers at 1.
 */
const Side = { companies: 0, seekers: 1 } as const
const TABS = [
  { type_id: Side.companies, type_name: t('exhibitors') },
  { type_id: Side.seekers, type_name: t('jobSearchHall') },
]

/**
 * The identity comes from the screen above, which needs it as well, so it is not loaded twice.
 * `reload` asks for it again there.
 */
interface Props extends Pick<Recruit, 'identity' | 'state' | 'reload'> {
  jobFair_id: Id
  isEmployer: boolean
}

/** Whom one meets at a fair: employers the seekers, everybody else the companies. */
export function FairHall({ jobFair_id, isEmployer, identity, state, reload }: Props) {
  const type = isEmployer ? Side.seekers : Side.companies
  const [search, change] = useFilter({ keywords: '' })
  const banners = useRows(() => RecruitmentApi.fairBannerList<Banner[]>({ jobFair_id }), [jobFair_id])
  // Waits while the identity is loading, as the side depends on it and the wrong people might be
  // fetched first. A failed identity does not hold the list back. The two kinds of row have no id
  // field in common, so the id is picked by the same test that picks the card.
  const people = usePagedList(
    (page, limit) =>
      RecruitmentApi.exhibitorsList<(Exhibitor | Seeker)[]>({ page, limit, jobFair_id, type, ...search.fields }),
    [jobFair_id, type, search],
    { id: (row) => ('resume_id' in row ? row.resume_id : row.firm_id), when: state !== 'loading' },
  )
  // The tabs show both sides, but the role allows one. Pressing the active tab starts the list
  // over; pressing the other just tells the user why it stays closed.
  const choose = (tab: number) =>
    tab === type ? people.restart() : toast(isEmployer ? '抱歉你是企业用户' : '抱歉你是普通用户')

  // A refresh covers the list, the banners and the identity, because a changed identity can change
  // both the side shown and the right to chat.
  return (
    <PagedList
      {...people}
      _onRefresh={() => [people.restart, banners.reload, reload].forEach((again) => again())}
      column={2}
      columnStyle={styles.line}
      ListHeaderComponent={
        <View style={styles.banners}>
          <BannerSwiper swiperList={banners.data} />
        </View>
      }
      bar={
        <View style={styles.bar}>
          <TopTabList TopTabList={TABS} activeIndex={type} handleClick={choose} />
          <SearchBar searchTo={(keywords) => change({ keywords })} removeShadow />
        </View>
      }
      skeleton={
        <View style={styles.line}>
          <ImgContent width={334} height={360} radius={16} />
          <ImgContent width={334} height={360} radius={16} />
        </View>
      }
      renderList={({ item }) =>
        'resume_id' in item ? (
          <SeekerCard {...item} fair_id={jobFair_id} identity={identity.data} />
        ) : (
          <CompanyCard {...item} />
        )
      }
    />
  )
}

/**
 * Passes no `refusal`, so a login is all that a chat with a company asks for here. Job names may
 * repeat within a company, which is why their position is the key.
 */
const CompanyCard = ({ firm_id, ...firm }: Exhibitor) => (
  <HallCard
    open={() => NavigationService.navigate('AdvertiseCompanyDetail', { company_id: firm_id, jumpFrom: 2 })}
    chat={{ fromType: ChatFromType.company, id: firm_id }}
  >
    <Photo uri={firm.logo} name={firm.firm_name} style={styles.logo} />
    <Cut lines={2} style={[look.cardTitle, styles.middle]}>
      {firm.firm_name}
    </Cut>
    {listOf(firm.job_position_first).map((name, i) => (
      <Cut key={i}>{name}</Cut>
    ))}
    <Text style={look.hint}>共有{firm.job_num}职位在招聘</Text>
  </HallCard>
)

/**
 * `resume_type` is taken out under the name `type`, as the detail screen expects it, and it also
 * decides how much the last line tells.
 */
function SeekerCard({
  resume_id,
  resume_type: type,
  fair_id,
  identity,
  ...seeker
}: Seeker & { fair_id: Id; identity: Recruit['identity']['data'] }) {
  // This governs opening the résumé. Chatting follows a rule of its own, `refusedContact`, so the
  // one may be allowed where the other is not.
  const isFirm = int(identity.is_entry) !== 0
  const open = () =>
    isFirm
      ? NavigationService.navigate('AdvertiseTalentDetail', { resume_id, type, fair_id })
      : toast('抱歉，您是普通用户，不能查看他人简历！')
  // `user_name` steps in when `username` is missing or empty. A part-time résumé shows the age
  // alone, any other the age, education and experience with ' | ' between them.
  return (
    <HallCard open={open} chat={{ fromType: ChatFromType.resume, id: resume_id }} refusal={refusedContact(identity)}>
      <Photo uri={seeker.user_pic} style={styles.face} />
      <Cut style={look.cardTitle}>{seeker.job_name}</Cut>
      <Cut>
        {seeker.username || seeker.user_name}
        {!!seeker.sex && `(${seeker.sex})`}
      </Cut>
      <Cut style={look.hint}>
        {isPartTimeResume(type) ? seeker.age : joined(' | ', seeker.age, seeker.education, seeker.experience_name)}
      </Cut>
    </HallCard>
  )
}

interface HallCardProps {
  open(): void
  /**
   * Typed by what `openChat` takes, so a change there shows up in the cards when types are
   * checked.
   */
  chat: Parameters<typeof openChat>[0]
  /** Why the user may not chat. */
  refusal?: string
  children: ReactNode
}

function HallCard({ open, chat, refusal, children }: HallCardProps) {
  const act = useAction()
  // The refusal comes before the login, so a user who may not chat learns the reason at once.
  // Without a login the chat is not opened.
  const talk = () => (refusal ? toast(refusal) : act(async () => (await askLogin()) && openChat(chat)))
  return (
    <Pressable role="link" style={styles.card} onPress={open}>
      {children}
      <SmallButton style={styles.chat} onPress={talk}>
        <Pill>立即沟通</Pill>
      </SmallButton>
    </Pressable>
  )
}

/**
 * In a row of 750 units, two cards of 334 and two paddings of 30 take 728, which leaves 22 between
 * the cards, as much as below a row. Cards in a row stretch to the same height, and the chat
 * button's automatic top margin pushes it to the bottom, so the buttons line up whatever stands
 * above them.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: SW(30), paddingBottom: SW(22) },
  banners: { paddingTop: SW(20) },
  bar: { backgroundColor: color.white },
  card: {
    alignItems: 'center',
    gap: SW(12),
    width: SW(334),
    padding: SW(20),
    borderWidth: 1,
    borderColor: color.borderBottomColor,
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  logo: { width: SW(120), height: SW(120), borderRadius: SW(16) },
  face: { width: SW(120), height: SW(120), borderRadius: SW(60) },
  middle: { textAlign: 'center' },
  chat: { marginTop: 'auto' },
})
