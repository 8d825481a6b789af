/*
 * Lays out an expert's portrait, name, employment flag and major in a single row. Whether
 * `findDetails` is given decides two things at once: the button that opens the details, and
 * whether the major gets 1 or 0 as its `lines`. The card keeps no state and leaves the navigation
 * to its caller.
 */
import { StyleSheet, View } from 'react-native'
import { SmallButton } from '@/components/buttons/small'
import { card, Cut, Flag, Line, Pill } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

export interface ExpertItem {
  expert_cover?: string
  expert_name?: string
  employment_name?: string
  major_name?: string
}

/** An expert of the think tank; without `findDetails` on their own page. */
export const ExpertCard = ({ content, findDetails }: { content: ExpertItem; findDetails?(): void }) => (
  <View style={[card.row, styles.row]}>
    <Photo uri={content.expert_cover} style={styles.portrait} />
    <View style={styles.about}>
      <Line>
        <Cut style={look.cardTitle}>{content.expert_name}</Cut>
        <Flag picture="/ProfessionalServices/other/flag_bg.png" style={styles.flag}>
          执行{content.employment_name}
        </Flag>
      </Line>
      <Cut lines={findDetails ? 1 : 0}>专业：{content.major_name}</Cut>
    </View>
    {findDetails && (
      <SmallButton onPress={findDetails}>
        <Pill>查看详情</Pill>
      </SmallButton>
    )}
  </View>
)

/**
 * `about` takes the width that the fixed portrait and the button leave, so a long name or major is
 * confined there instead of pushing the button out of the row.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  portrait: { width: SW(120), height: SW(120), borderRadius: SW(12) },
  about: { flex: 1, gap: SW(16) },
  flag: { paddingRight: SW(24), color: color.white },
})
