/*
 * Draws one section of a résumé: its entries, each with a button to delete and one to edit it, and
 * below them a button to add another while there is room. It keeps no state. Presses go to the
 * caller's `edit` and `remove`, and the section changes only when new `entries` are handed in.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { DetailPart } from '@/components/basics/DetailPart'
import { PictureButton } from '@/components/buttons/PictureButton'
import { SmallButton } from '@/components/buttons/small'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { t } from '@/i18n'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { EntryTexts, type ResumeEntry } from '../components/resumeEntries'

/**
 * Serves as the hint of a section that takes more than one entry. Where `most` is 1 the entry is
 * needed, so the hint is left out.
 */
export const OPTIONAL = '(选填)'

interface Props {
  /**
   * Comes in as an ordinary prop, without `forwardRef`, and is handed on to `DetailPart`.
   */
  ref: Ref<View>
  /**
   * Also ends the label of the adding button: 工作经历 gives 添加工作经历.
   */
  title: string
  /**
   * Their `id` is the React key, so it must be unique within the section. With `most` at 20, the
   * twentieth entry makes the adding button go; with `most` at 1, the first does.
   */
  entries: ResumeEntry[]
  /** How many there can be. One alone is needed. */
  most: number
  /** Without an entry it adds one. */
  edit(entry?: ResumeEntry): void
  /**
   * Called straight from the press, with no question asked here. If the user is to confirm, the
   * caller has to see to it.
   */
  remove(entry: ResumeEntry): void
}

/** A section of one's own résumé, whose entries are written on a form of their own. */
export const SectionPart = ({ ref, title, entries, most, edit, remove }: Props) => (
  <DetailPart ref={ref} title={title} hint={most > 1 ? OPTIONAL : undefined}>
    {entries.map((entry) => (
      <View key={entry.id} style={styles.entry}>
        <View style={styles.texts}>
          <EntryTexts {...entry} />
        </View>
        <PictureButton
          label={t('delete')}
          picture="/MoxAdvertise/user/blueDel.png"
          width={32}
          onPress={() => remove(entry)}
        />
        <EditButton onPress={() => edit(entry)} />
      </View>
    ))}
    {entries.length < most && (
      <SmallButton style={styles.add} onPress={() => edit()}>
        <Icon picture="/MoxAdvertise/user/addIcon.png" width={32} />
        <Text style={look.link}>添加{title}</Text>
      </SmallButton>
    )}
  </DetailPart>
)

/**
 * Knows nothing of an entry: whoever draws it binds what is to be edited into `onPress`.
 */
export const EditButton = ({ onPress }: { onPress(): void }) => (
  <PictureButton label={t('edit')} picture="/MoxAdvertise/user/quickWrite.png" width={32} onPress={onPress} />
)

/**
 * `texts` takes the width that the two buttons leave, so long texts wrap instead of pushing them
 * out. The buttons stay level with the first line.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'flex-start', gap: SW(36), marginBottom: SW(8) },
  texts: { flex: 1, gap: SW(8) },
  add: { alignSelf: 'flex-start' },
})
