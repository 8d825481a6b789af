/*
 * Puts together the recruitment home: a feed of jobs or people with banners, figures, shortcuts,
 * notices and tabs as the list's header. The viewer's identity decides which tabs there are,
 * whether the publish buttons show and what the bottom bar holds, and it is also handed to
 * `useWelcome`. The chosen tab is the `type` of each feed request, and the nearby tab may first
 * ask for the position. Pulling down and two app events load everything anew through `withAll`,
 * whereas a tab touches the feed alone.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { LineHome } from '@/components/bars/LineHome'
import { TopTabList } from '@/components/bars/tabs'
import { FloatingContactButton } from '@/components/buttons/FloatingContactButton'
import { JobCallCard, JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import { NavGrid } from '@/components/feed/NavGrid'
import type { Notice } from '@/components/feed/NoticeStrip'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { Banners, useBanners } from '@/components/media/BannerSwiper'
import { askLocationServices } from '@/components/place/askLocationServices'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { usePosition } from '@/components/place/usePosition'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useLoad, useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { JobKind, JobUserKind, ResumeKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { RecruitBottomBar } from '../components/RecruitBottomBar'
import { RecruitList } from '../components/RecruitList'
import { TalentCard, type Talent } from '../components/TalentCard'
import { useRecruitIdentity } from '../components/useRecruitIdentity'
import { Figures, type PlatformFigures } from './components/Figures'
import { NoticeTicker } from './components/NoticeTicker'
import { PublishButtons } from './components/PublishButtons'
import { useWelcome } from './components/useWelcome'

const { navigate } = NavigationService

/**
 * These numbers are both the tabs' `type_id` and the `type` that `getHomeJobList` is asked with.
 * The order on screen is that of the arrays below: seekers see 1, 3, 2.
 */
const Feed = { recommended: 1, nearby: 2, latest: 3 } as const
const RECOMMENDED = [{ type_id: Feed.recommended, type_name: '推荐' }]
const FOR_EMPLOYERS = [...RECOMMENDED, { type_id: Feed.latest, type_name: '最新' }]
const FOR_SEEKERS = [...FOR_EMPLOYERS, { type_id: Feed.nearby, type_name: t('nearbyPosition') }]

/**
 * The `map` turns the short form into what `NavGrid` gets, so `jobFair` becomes
 * `/MoxAdvertise/home/jobFair.png`. The names are translated once, as the module loads.
 */
const WAYS = [
  { picture: 'talentZone', name: t('talentZone'), open: () => navigate('AdvertiseFindTalent') },
  { picture: 'bathFullTime', name: t('bathFullTime'), open: () => navigate('AdvertiseFullTime') },
  { picture: 'partTime1', name: t('partTime'), open: () => navigate('AdvertisePartTime') },
  { picture: 'enterpriseZone', name: t('enterpriseZone'), open: () => navigate('AdvertiseCompanyZone') },
  { picture: 'jobFair', name: t('jobFair'), open: () => navigate('AdvertiseJobFair') },
].map(({ picture, name, open }) => ({ button_pic: `/MoxAdvertise/home/${picture}.png`, button_name: name, open }))

/** `bannerList`'s `type`. */
const BANNERS = 5

/** The home of the recruitment line: jobs for those who look for one, people for employers. */
export default function AdvertiseIndex() {
  const viewer = useRecruitIdentity()
  useWelcome(viewer.identity)
  const banners = useBanners(BANNERS)
  const figures = useLoad(() => RecruitmentApi.getPlatformIdSetInfo<PlatformFigures>(), [])
  const notices = useRows(() => CommonApi.getRecruitmentsList<Notice[]>(), [])

  // Without a menu there is just 推荐, whatever `isEmployer` says. After that employers get 推荐 and
  // 最新, and seekers 附近 as well.
  const tabs = !viewer.menu ? RECOMMENDED : viewer.isEmployer ? FOR_EMPLOYERS : FOR_SEEKERS
  // Starts with the one tab that all three lists have. Pressing the open tab again calls
  // `feed.restart()` instead of `choose`, because setting the same state would change nothing.
  const [type, choose] = useState<number>(Feed.recommended)
  const locate = usePosition()
  const feed = usePagedList(
    async (page, limit) => {
      // Only page 1 of the nearby feed stops to ask for a place, and only while no latitude is
      // known; later pages go straight to the request. If the user declines, the request is still
      // sent. `positionNow()` is read again after `locate()`, so that a position found just now
      // goes along.
      const needsPlace = type === Feed.nearby && page === 1 && positionNow().lat === ''
      if (needsPlace && (await askLocationServices())) await locate()
      return CommonApi.getHomeJobList<OrAdvert<JobListItem | FeedTalent>[]>({ type, ...positionNow(), page, limit })
    },
    [type, locate],
    { id: (row) => ('resume_id' in row ? row.resume_id : row.job_id) },
  )
  // A list that is loading looks for the position itself.
  useFirstPosition(() => type === Feed.nearby && feed.state !== 'loading' && feed.restart())

  // Returns a handler rather than loading at once. The feed's own loader comes first, then the
  // identity, banners, figures and notices. A further part of this page that should follow a
  // refresh belongs in this array and needs a `reload`.
  const withAll = (loadFeed: () => void) => () => {
    loadFeed()
    for (const part of [viewer, banners, figures, notices]) part.reload()
  }
  useAppEvent(AppEvents.UPDATE_PAGE, withAll(feed.restart))
  useAppEvent(AppEvents.UPDATE_SWITCH_IDENTITY, withAll(feed.restart))

  return (
    <View style={CommonStyles.container}>
      <LineHome line="jobs">
        <RecruitList
          {...feed}
          _onRefresh={withAll(feed.restart)}
          ListHeaderComponent={
            <View style={styles.head}>
              <Banners {...banners} />
              <Figures {...figures} />
              <NavGrid navList={WAYS} onPress={({ open }) => open()} />
              {notices.state !== 'failed' && <NoticeTicker broadcastList={notices.data} />}
              {viewer.identity.state === 'ready' && int(viewer.user.user_identity) === JobUserKind.none && (
                <PublishButtons {...viewer} />
              )}
              <View style={styles.tabs}>
                <TopTabList
                  TopTabList={tabs}
                  activeIndex={type}
                  handleClick={(pressed) => (pressed === type ? feed.restart() : choose(pressed))}
                />
              </View>
            </View>
          }
          draw={(row) => ('resume_id' in row ? <TalentRow talent={row} /> : <JobRow job={row} />)}
        />
      </LineHome>
      <RecruitBottomBar bottomData={viewer.menu} route="AdvertiseIndex" />
      <FloatingContactButton type={3} bottom={200} lowest={75} />
    </View>
  )
}

interface FeedTalent extends Talent {
  /** A `ResumeKind`. */
  resume_type?: Id
}

const TalentRow = ({ talent }: { talent: FeedTalent }) => {
  // The default stands in only where `resume_type` is undefined. A part-time résumé gets `btnType`
  // 2, any other 1.
  const { resume_type: type = ResumeKind.fullTime } = talent
  return <TalentCard userItem={talent} type={type} btnType={int(type) === ResumeKind.partTime ? 2 : 1} />
}

const CALLABLE: number[] = [JobKind.partTime, JobKind.quick]
/**
 * The kind goes through `int` for the choice of the card, but the card gets `position_type` as it
 * came. Part-time and quick jobs get `JobCallCard`, all others `JobItemCard`.
 */
const JobRow = ({ job }: { job: JobListItem }) => {
  const Card = CALLABLE.includes(int(job.position_type)) ? JobCallCard : JobItemCard
  return <Card jobItem={job} type={job.position_type} />
}

const styles = StyleSheet.create({
  // From edge to edge, over the list's margins.
  head: { rowGap: SW(24), marginHorizontal: SW(-6), paddingTop: SW(10) },
  tabs: { borderTopWidth: SW(16), borderColor: color.inputBackground },
})
