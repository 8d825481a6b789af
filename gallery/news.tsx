/*
 * Shows a news video from two shapes of record, and the carousel of kinds with one entry of news
 * and one of discussion. The video records live at module level and are changed in place, so a
 * change outlasts the component. The carousel's callbacks write what they were given into a line
 * of text, where it can be read.
 */
import { useReducer, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { video } from '../server/videos/video'
import { Text } from '@/components/basics/Text'
import { color, look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import type { NewsVideo } from '@/Views/LocalInformation/components/NewsVideo'
import { VideoItem as Video } from '@/Views/LocalInformation/components/VideoItem'
import { InformationCarousel as Kinds } from '@/Views/LocalInformation/home/components/InformationCarousel'

const here = (path: string) => location.origin + path

/**
 * The full shape, with some counts as strings and others as numbers. `bus` below uses the names of
 * a news record instead and has neither a film nor counts.
 */
const lake: NewsVideo = {
  video_id: 1,
  video_text: '青澜湖的早晨：太阳从对岸的山后升起来，第一条渔船已经出发了，岸上的人还在等包子出笼',
  video_path: here(video(1)),
  cover_pic: here(photo('湖边风景', 1)),
  read_num: '6780',
  reprint_platform: '澄溪市临禾区融媒体中心新闻采编部',
  review_num: 36,
  praise_num: '12180',
  share_num: 12,
  is_praise: 1,
}
/** As it stands among the news. */
const bus: NewsVideo = { news_id: 2, information_name: '赵师傅的最后一个早班', information_pic: here(photo('公交', 2)) }

export function VideoItem() {
  // The records are not state, so React doesn't notice when they change. Raising this count is
  // what makes it draw again.
  const [, redraw] = useReducer((times) => times + 1, 0)
  return [lake, bus].map((item, i) => (
    <Video
      key={i}
      videoInfo={item}
      patch={(change) => {
        // Changes the record itself. A copy would leave the module's array-bound `item` as it was,
        // and the next draw would show the old values.
        Object.assign(item, change)
        redraw()
      }}
    />
  ))
}

/**
 * The ids are the positions from 0, so '推荐' is 0 and '圈子' is 4.
 */
const KINDS = ['推荐', '同城', '发布', '视频', '圈子'].map((type_name, type_id) => ({ type_id, type_name }))

export function InformationCarousel() {
  // Of unknown type because two callbacks write to it: `handleChange` stores whatever it passes,
  // `handleJumpInfo` a sentence. Until one of them is called the line reads 'undefined'.
  const [heard, setHeard] = useState<unknown>()
  return (
    <View style={styles.box}>
      <Kinds
        typeList={KINDS}
        informationLists={[{ ...bus, notice_id: 2 }]}
        groupList={[{ discuss_id: 1, user_id: 1002, user_name: '豆豆妈', publish_time: '刚刚', discuss_desc: '早' }]}
        handleChange={setHeard}
        handleJumpInfo={(id) => setHeard(`打开 ${id}`)}
      />
      <Text testID="heard" style={look.secondary}>
        {String(heard)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ box: { height: SH(700), backgroundColor: color.white } })
