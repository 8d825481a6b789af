/*
 * Sample screens that draw the shared feed, titles, news cards, adverts and notices in several
 * variants at once. Just the feed loads its content, through HomeApi, and appears once its state
 * is ready; the others draw from constants built when the module loads. The title and news samples
 * answer a tap with a toast instead of leaving the page.
 */
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { HomeApi } from '@/api/HomeApi'
import { ActivitySectionTitle, SectionTitle as Title } from '@/components/basics/SectionTitle'
import { AdvertBlock as Adverts } from '@/components/cards/AdvertBlock'
import { NewsItemCard as News } from '@/components/cards/NewsItemCard'
import type { HomeComponent } from '@/components/feed/HomeComponent'
import { HomeComponentFeed as Feed } from '@/components/feed/HomeComponentFeed'
import { useRows } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color } from '@/styles'
import { screenH, SW } from '@/utils/ScreenUtils'
import { NoticeTicker as Ticker } from '@/Views/MoxAdvertise/home/components/NoticeTicker'

/**
 * Evaluated on import, so `location` must exist by then. The index doubles as the second argument
 * to `photo`.
 */
const pictures = ['牛肉面', '草莓', '蛋糕', '自行车'].map((name, id) => location.origin + photo(name, id))

export function HomeComponentFeed() {
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  // The key turns from "false" to "true" with the platform state, which remounts LoadedFeed and so
  // starts its load afresh; a changed prop alone would keep the rows already loaded.
  return <LoadedFeed key={String(isOpenPlatform)} isOpenPlatform={isOpenPlatform} />
}

function LoadedFeed({ isOpenPlatform }: { isOpenPlatform: boolean }) {
  const feed = useRows(() => HomeApi.getComponentInfo<HomeComponent[]>(), [])
  return (
    <View style={[styles.feed, !isOpenPlatform && styles.white]}>
      {feed.state === 'ready' && <Feed componentList={feed.data} onRefresh={feed.reload} />}
    </View>
  )
}

export const SectionTitle = () => (
  <>
    <Title leftTitle="今日特惠" rightTitle="更多" jumpMore={() => toast('更多')} />
    <Title leftTitle="捎货达人" />
    <ActivitySectionTitle source={1} />
    <ActivitySectionTitle source={2} />
  </>
)

const news = { id: 1, news_name: '临禾老街夜市周五开市', read_num: 1268, review_num: 12, publish_time: '2小时前' }

/**
 * `more` is spread last, so it can override the shared fields. Cards 0 and 2 have the picture on
 * the right, 1 and 3 on the left, and card 3 alone asks for the bottom line.
 */
export const NewsItemCard = () => (
  <View style={styles.white}>
    {[{ share_cover_pic: pictures[2] }, { news_type: 2 }, { is_undercarriage: 1 }, { is_read: 1 }].map((more, at) => (
      <News
        key={at}
        content={{ ...news, cover_pic: pictures[at], ...more }}
        imagePosi={at % 2 ? 'left' : 'right'}
        hasBottmLine={at === 3}
        handleJumpInfo={(id) => toast(`资讯 ${id}`)}
      />
    ))}
  </View>
)

const adverts = pictures.map((ad_pic, at) => ({ ad_pic, jump_id: 23, detail_id: at + 1 }))

/**
 * Pairs each type with a list length: type 1 gets one advert, type 2 two and type 3 all four.
 */
export const AdvertBlock = () => (
  <View style={styles.column}>
    {[1, 2, 4].map((count, at) => (
      <Adverts key={at} type={at + 1} list={adverts.slice(0, count)} />
    ))}
  </View>
)

const notices = ['春季招聘会周六在临禾体育馆', '招聘信息发布规则有调整，请各企业在月底前补齐营业执照'].map(
  (title, id) => ({
    id,
    title,
  }),
)

export const NoticeTicker = () => (
  <View style={styles.column}>
    <Ticker broadcastList={notices} />
    <Ticker broadcastList={[]} />
  </View>
)

const styles = StyleSheet.create({
  feed: { height: screenH * 0.85 },
  white: { backgroundColor: color.white },
  column: { gap: SW(30) },
})
