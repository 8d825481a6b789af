/*
 * Draws the courier, the tracking number and the trace of an order. `DeliveryInfoBlock` takes the
 * entries of `logistics` in the order given, without sorting them, and tells each `Step` by its
 * position whether it stands first or last. From those two flags alone `Step` picks its icon and
 * decides whether a line leads on to the next one. Nothing here holds state, so what is shown
 * follows the props.
 */
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { copyText } from '@/utils/contact'
import { lineOf, SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'
import { DashLine } from '../basics/DashLine'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

/** A courier company tells of `AcceptStation` and `AcceptTime`, a shop that delivers by itself of `name` and `time`. */
export interface TraceEntry {
  /**
   * Wins over `name`; an empty string falls through to `name` as well, since the two are joined by
   * `||`. The times aren't alternatives: `AcceptTime` goes below the words and `time` to their
   * right, so an entry with both shows both.
   */
  AcceptStation?: string
  AcceptTime?: string
  name?: string
  time?: string
}

interface Props {
  /**
   * `express_code` decides for the whole courier part: a company without a code isn't shown, while
   * a code without a company is. Pressing the code copies it as a string, without the label before
   * it.
   */
  info?: { express_company?: string; express_code?: Id }
  logistics?: TraceEntry[]
}

/** Who carries an order, and where it has been. */
export const DeliveryInfoBlock = ({ info, logistics }: Props) => (
  <View style={styles.block}>
    <Text role="heading" style={look.heading}>
      配送信息
    </Text>
    {!!info?.express_code && (
      <View style={styles.courier}>
        {!!info.express_company && <Text style={look.body}>{info.express_company}</Text>}
        <Pressable role="button" hitSlop={SW(20)} onPress={() => copyText(String(info.express_code))}>
          <Text style={look.secondary}>快递单号：{info.express_code}</Text>
        </Pressable>
      </View>
    )}
    <View role="list">
      {listOf(logistics).map((entry, place, all) => (
        <Step key={place} entry={entry} isFirst={place === 0} isLast={place === all.length - 1} />
      ))}
    </View>
  </View>
)

/**
 * Of three entries, places 0 and 2 get the big icon and place 1 the small one, and the dashed line
 * follows 0 and 1. A single entry is first and last at once: a big icon and no line.
 */
const Step = ({ entry, isFirst, isLast }: { entry: TraceEntry; isFirst: boolean; isLast: boolean }) => (
  <View role="listitem" style={styles.step}>
    <View style={styles.track}>
      <View style={styles.marker}>
        {isFirst || isLast ? (
          <Icon picture="/LocalECommerce/order/bigcurile.png" width={36} />
        ) : (
          <Icon picture="/LocalECommerce/order/smallcurile.png" width={24} />
        )}
      </View>
      {!isLast && <DashLine direction="vertical" backgroundColor={color.inputBackground} />}
    </View>
    <View style={[styles.words, !isLast && styles.followed]}>
      <Text style={[look.body, styles.line]}>{entry.AcceptStation || entry.name}</Text>
      {!!entry.AcceptTime && <Text style={look.hint}>{entry.AcceptTime}</Text>}
    </View>
    {!!entry.time && <Text style={[look.hint, styles.line, styles.time]}>{entry.time}</Text>}
  </View>
)

/**
 * Shared by the marker's height and the text's line height, so that the icon stays centred on the
 * first line of words, even where these wrap. Change both together.
 */
const LINE = SW(40)

/**
 * The room between steps is padding within `words`, not a gap between rows: the row grows by it
 * and the track stretches along, which leaves the dashed line space down to the next marker.
 * `track` is as wide as the big icon, so small ones are centred on the same axis.
 */
const styles = StyleSheet.create({
  block: { gap: SW(24) },
  courier: { gap: SW(8) },
  step: { flexDirection: 'row', gap: SW(16) },
  track: { alignItems: 'center', width: SW(36) },
  marker: { justifyContent: 'center', height: LINE },
  words: { flex: 1, gap: SW(8) },
  followed: { paddingBottom: SW(40) },
  line: { lineHeight: lineOf(LINE) },
  time: { flexShrink: 0 },
})
