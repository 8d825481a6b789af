/*
 * Draws a white row with the heading 公告 and, filling the rest, a `NoticeStrip` that turns after
 * 5000 ms. Opening a notice leads to its detail page by its id.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { NoticeStrip, type Notice } from '@/components/feed/NoticeStrip'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/** The line's own notices, one after the other. */
export const NoticeTicker = ({ broadcastList }: { broadcastList: Notice[] }) => (
  <View style={styles.ticker}>
    <Text style={look.cardTitle}>公告</Text>
    <NoticeStrip
      notices={broadcastList}
      turnsAfter={5000}
      style={styles.strip}
      open={(id) => NavigationService.navigate('AdvnformationDetail', { id })}
    >
      <Text style={look.hint}>详情</Text>
    </NoticeStrip>
  </View>
)

/**
 * The negative margins let the neighbours reach into the row: of its height of 114 it takes up 114
 * - 20 - 20 = 74.
 */
const styles = StyleSheet.create({
  ticker: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SW(114),
    marginVertical: SW(-20), // there is air enough within
    paddingLeft: SW(30),
    paddingRight: SW(12),
    backgroundColor: color.white,
  },
  strip: { flex: 1, height: '100%' },
})
