import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { Text } from '../basics/Text'
import { card } from '../cards/listing'
import { Photo } from './Picture'
import { showPictures } from './showPictures'

export interface DetailBlock {
  information_text?: string
  information_detail_pic?: string[]
  /** The pictures of a block without the other field. */
  service_pic?: string[]
}

interface Props {
  content: DetailBlock
  index: number
  clickDel(index: number): void
  clickEdit(index: number): void
}

/** A text with its pictures, as one block of a detail that is being composed. */
export function DetailBlockItem({ content, index, clickDel, clickEdit }: Props) {
  const pictures = listOf(content.information_detail_pic ?? content.service_pic)
  return (
    <View style={styles.card}>
      {!!content.information_text && <Text style={[look.body, styles.text]}>{content.information_text}</Text>}
      {pictures.length > 0 && (
        <View style={styles.grid}>
          {pictures.map((uri, at) => (
            <Pressable
              key={at}
              role="button"
              aria-label={`查看图片${at + 1}`}
              onPress={() => showPictures(pictures, at)}
            >
              <Photo uri={uri} style={styles.picture} />
            </Pressable>
          ))}
        </View>
      )}
      <View style={styles.buttons}>
        <Pill title={t('delete')} onPress={() => clickDel(index)} />
        <Pill title={t('edit')} isFilled onPress={() => clickEdit(index)} />
      </View>
    </View>
  )
}

const Pill = ({ title, isFilled, onPress }: { title: string; isFilled?: boolean; onPress(): void }) => (
  <Pressable
    role="button"
    hitSlop={SW(12)}
    style={({ pressed }) => [styles.pill, isFilled && styles.filled, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={[look.link, isFilled && styles.white]}>{title}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  card: {
    gap: SW(20),
    marginBottom: SW(20),
    padding: SW(24),
    backgroundColor: color.white,
    ...card.raised,
  },
  text: { color: color.textGrayColorFirst, lineHeight: ST(40) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(16) },
  picture: { width: SW(188), height: SW(188), borderRadius: SW(12) },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: SW(24) },
  pill: {
    justifyContent: 'center',
    height: SH(52),
    paddingHorizontal: SW(40),
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(26),
  },
  filled: { backgroundColor: color.themeColor },
  pressed: { opacity: 0.6 },
  white: { color: color.white },
})
