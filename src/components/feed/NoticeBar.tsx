/*
 * Shows local headlines in a rolling strip and opens the article of the one pressed. The open
 * platform gets a slim capsule with an icon beside the strip, other platforms a large picture with
 * the strip laid over its lower part. The rolling itself is left to `NoticeStrip`, which gets the
 * same headlines in both looks.
 */
import { StyleSheet, View } from 'react-native'
import { NavigationService } from '@/router/NavigationService'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { NoticeStrip } from './NoticeStrip'

/**
 * `id` is what the detail page is opened with.
 */
export interface Headline {
  id: Id
  /**
   * Renamed to `title` for the strip, which knows nothing of news.
   */
  news_name?: string
}

/** Local headlines that roll upwards, beginning with the second. */
export function NoticeBar({ broadcastList }: { broadcastList: Headline[] }) {
  // Decides container, picture, strip style and the colour of the trailing label together, so a
  // change to one look has to cover all four.
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  return (
    <View style={isOpenPlatform ? styles.capsule : styles.block}>
      {isOpenPlatform ? (
        <Icon picture="/home/News/local@2x.png" width={162} height={40} />
      ) : (
        <Icon picture="/home/local_information.png" width={690} height={150} style={styles.ground} />
      )}
      <NoticeStrip
        notices={broadcastList.map(({ id, news_name }) => ({ id, title: news_name }))}
        first={1}
        turnsAfter={4000}
        style={isOpenPlatform ? styles.rest : styles.strip}
        open={(id) => NavigationService.navigate('InformationDetail', { id, type: 1 })}
      >
        <Text style={[look.secondary, isOpenPlatform && styles.orange]}>| 详情</Text>
      </NoticeStrip>
    </View>
  )
}

/**
 * `ground` is absolute, so the picture takes no room and `flex-end` puts the strip at the bottom:
 * of 150 units, 72 are the strip and 12 the margin below it, which leaves 66 of the picture free
 * above. In the capsule, `rest` takes the width beside the icon, and a radius of 43 is half the
 * height of 86.
 */
const styles = StyleSheet.create({
  capsule: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SW(86),
    marginHorizontal: SW(24),
    paddingLeft: SW(24),
    paddingRight: SW(10),
    borderRadius: SW(43),
    backgroundColor: color.white,
  },
  rest: { flex: 1, height: '100%' },
  block: { alignSelf: 'center', justifyContent: 'flex-end', width: SW(690), height: SW(150) },
  ground: { position: 'absolute' },
  strip: { height: SW(72), margin: SW(12), borderRadius: SW(12), backgroundColor: color.white },
  orange: { color: '#FF642A' },
})
