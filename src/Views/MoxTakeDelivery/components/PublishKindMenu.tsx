import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { ConfirmDialog } from '../../../components/dialogs/ConfirmDialog'
import { Icon } from '../../../components/media/Picture'
import { t } from '../../../i18n'
import { Pressable } from '../../../platform/Pressable'
import { look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import type { ValueOf } from '../../../utils/numberings'
import { ErrandType } from '../codes'

export type PublishKind = ValueOf<typeof ErrandType>

const KINDS = [
  { type: ErrandType.send, name: '帮送', chosen: 'helpSend', other: 'unHelpSend' },
  { type: ErrandType.buy, name: '帮买', chosen: 'helpBuy', other: 'unHelpBuy' },
]

interface Props {
  /** Highlighted at first. */
  kind: PublishKind
  highlight(kind: PublishKind): void
  /** Without a kind the user has closed it. */
  changePublishType(kind?: PublishKind): void
}

/** What kind of errand is to be published. */
export function PublishKindMenu({ kind, highlight, changePublishType }: Props) {
  const [chosen, choose] = useState(kind)
  const close = () => changePublishType()
  return (
    <ConfirmDialog
      modalVisible
      customMsg
      hideCancelBtn
      name="请选择你要发布的类别"
      sureText={t('sure')}
      clickSure={() => changePublishType(chosen)}
      clickCancel={close}
      backAction={close}
    >
      <View role="radiogroup" style={styles.kinds}>
        {KINDS.map(({ type, name, ...pictures }) => {
          const isChosen = type === chosen
          const picture = isChosen ? pictures.chosen : pictures.other
          return (
            <Pressable
              key={type}
              role="radio"
              aria-checked={isChosen}
              style={styles.kind}
              onPress={() => {
                choose(type)
                highlight(type)
              }}
            >
              <Icon picture={`/MoxTakeDelivery/${picture}.png`} width={160} />
              {isChosen && <Icon picture="/MoxTakeDelivery/select.png" width={44} style={styles.tick} />}
              <Text style={isChosen ? look.cardTitle : look.body}>{name}</Text>
            </Pressable>
          )
        })}
      </View>
    </ConfirmDialog>
  )
}

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', justifyContent: 'space-around', marginBottom: SW(30), pointerEvents: 'box-none' },
  kind: { alignItems: 'center', gap: SW(16) },
  tick: { position: 'absolute', top: SW(116), right: 0 },
})
