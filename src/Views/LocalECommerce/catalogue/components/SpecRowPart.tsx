import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { FieldArea } from '@/components/forms/FieldArea'
import { Photo } from '@/components/media/Picture'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { ShopKind } from '../../components/shopKinds'
import type { Priced, SpecRow } from '../specifications'
import { Extras } from './Extras'
import { figuresOf } from './figures'

interface Props {
  kind: ShopKind
  row: SpecRow
  /** May be an older function than the owner's latest, as only a new `row` draws this again. */
  change(to: (now: Priced) => Partial<Priced>): void
}

/** One specification among many, so it is low. It is drawn again for its own changes alone: there may be a hundred. */
export const SpecRowPart = memo(
  function SpecRowPart({ kind, row, change }: Props) {
    // Once opened, the extras are only hidden: an upload there may still be out.
    const [isOpen, setOpen] = useState<boolean>()
    const { specValues, spec_pic, contain_goods_id } = row
    const extras = `图片、包含${kind.called}`
    const count = contain_goods_id.length
    return (
      <View style={styles.part}>
        <View style={styles.head}>
          <Text style={[look.cardTitle, styles.name]}>规格： {specValues}</Text>
          <SmallButton label={`${specValues} ${extras}`} onPress={() => setOpen(!isOpen)}>
            {!!spec_pic && <Photo uri={spec_pic} style={styles.picture} />}
            <Text style={look.hint}>{isOpen ? '收起' : extras + (count ? ` ${count}` : '')}</Text>
            <View style={[styles.triangle, isOpen && styles.turned]} />
          </SmallButton>
        </View>
        <View style={styles.figures}>
          {figuresOf(row, (figure) => change(() => figure)).map(({ title, field }) => (
            <FieldArea key={title} title={title} style={styles.figure}>
              <Text style={[look.secondary, styles.title]}>{title}</Text>
              {field}
            </FieldArea>
          ))}
        </View>
        {isOpen !== undefined && (
          <View style={!isOpen && styles.hidden}>
            <Extras kind={kind} priced={row} change={change} />
          </View>
        )}
      </View>
    )
  },
  (before, now) => before.row === now.row,
)

const styles = StyleSheet.create({
  part: { ...CommonStyles.borderLine_1px, paddingVertical: SH(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: SW(20), minHeight: SH(64) },
  name: { flex: 1, minWidth: 0 },
  picture: { width: SW(48), height: SW(48), borderRadius: SW(8) },
  triangle: {
    borderWidth: SW(8),
    borderBottomWidth: 0,
    borderColor: color.clear,
    borderTopColor: color.textGrayColorTwo,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  figures: { flexDirection: 'row', flexWrap: 'wrap' },
  figure: { flexDirection: 'row', alignItems: 'center', width: '50%', height: SH(68) },
  title: { minWidth: SW(104) },
  hidden: { display: 'none' },
})
