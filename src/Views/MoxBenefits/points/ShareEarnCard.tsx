/*
 * Lists recommended things to share, each row offering two ways on. A press on the row opens the
 * entry straight away, while the share button first goes through `unlessSuspended` and only then
 * reaches `shareEntry`, which takes `onShared` along as its success callback. The component keeps
 * no state: the counts shown are those in `entries`, so they change only when the parent passes
 * new ones.
 */
import { StyleSheet, View } from 'react-native'
import { Section } from '@/components/basics/Section'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { card, Cut } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { openEntry, shareEntry, type ShareEntry } from './shares'

interface Props {
  /**
   * An empty list hides the whole section, its title included.
   */
  entries: ShareEntry[]
  /** Calls what it is given, unless the user's points are suspended. */
  unlessSuspended(deed: () => void): void
  /**
   * Reaches the share sheet as `shareSuccess`; merely opening an entry does not call it.
   */
  onShared(): void
}

/** Things that earn points once neighbours open the user's link. */
export const ShareEarnCard = ({ entries, unlessSuspended, onShared }: Props) =>
  entries.length > 0 && (
    <Section title="推荐分享">
      {entries.map((entry) => (
        <View key={entry.id} style={[card.row, card.hairline, styles.row]}>
          <Pressable role="link" style={styles.thing} onPress={() => openEntry(entry)}>
            <Photo uri={entry.share_cover} style={styles.cover} />
            <View style={card.beside}>
              <Cut lines={2} style={look.cardTitle}>
                {entry.share_title}
              </Cut>
              <View style={styles.counts}>
                <Count before="分享" number={entry.share_num} after="次" />
                <Count before="助力" number={entry.read_num} after="次" />
                <Count before="我的收益" number={entry.my_integral_num} after="积分" />
              </View>
            </View>
          </Pressable>
          <PictureButton
            label={`分享${entry.share_title}`}
            picture="/Phase2/welfare/welfareShareBtn.png"
            width={100}
            height={40}
            onPress={() => unlessSuspended(() => shareEntry(entry, onShared))}
          />
        </View>
      ))}
    </Section>
  )

/**
 * The nested Text flows on within the same line and inherits the hint's style, changing just the
 * colour: a `share_num` of 3 reads 分享3次.
 */
const Count = ({ before, number, after }: { before: string; number: Id; after: string }) => (
  <Text style={look.hint}>
    {before}
    <Text style={styles.number}>{number}</Text>
    {after}
  </Text>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingHorizontal: SW(30) },
  thing: { flex: 1, flexDirection: 'row', gap: SW(20) },
  cover: { width: SW(120), height: SW(120), borderRadius: SW(12) },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SW(16) },
  number: { color: color.orange },
})
