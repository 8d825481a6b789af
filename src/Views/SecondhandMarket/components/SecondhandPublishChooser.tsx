/*
 * Shows a dialog with one picture button for each kind of post and reports the choice through a
 * single callback, which also reports closing.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { Icon } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import type { ValueOf } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { GoodsType } from '../codes'

/**
 * Both kinds are non-zero, so `usePublishChooser` can tell a choice from a closed dialog by
 * truthiness.
 */
export type PublishKind = ValueOf<typeof GoodsType>

/**
 * `picture` is a bare file name: `unSelectCar` becomes `/scondHandMarket/unSelectCar.png`.
 */
const KINDS = [
  { type: GoodsType.goods, name: '二手物品', picture: 'unSelectGoods' },
  { type: GoodsType.cars, name: '二手车辆', picture: 'unSelectCar' },
]

/** What is to be posted. Without a kind the user has closed it. */
export function SecondhandPublishChooser({ changePublishType }: { changePublishType(kind?: PublishKind): void }) {
  // Calls back with no argument, whatever the dialog may pass to its handlers, so closing can't be
  // mistaken for a kind.
  const close = () => changePublishType()
  return (
    <ConfirmDialog
      modalVisible
      customMsg
      hideCancelBtn
      hideSureBtn
      name="请选择你要发布的类别"
      clickCancel={close}
      backAction={close}
    >
      <View style={styles.kinds}>
        {KINDS.map(({ type, name, picture }) => (
          <Pressable key={type} role="button" style={styles.kind} onPress={() => changePublishType(type)}>
            <Icon picture={`/scondHandMarket/${picture}.png`} width={194} />
            <Text style={look.cardTitle}>{name}</Text>
          </Pressable>
        ))}
      </View>
    </ConfirmDialog>
  )
}

/**
 * With `box-none` the row itself takes no touches, only the buttons in it do.
 */
const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', justifyContent: 'space-around', pointerEvents: 'box-none' },
  kind: { alignItems: 'center', gap: SW(16) },
})
