import { ScrollView, StyleSheet, View } from 'react-native'
import { FailedView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { JoinedButtons } from '@/components/buttons/JoinedButtons'
import { card, Cut, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { Chip, Chips } from '@/components/forms/Chip'
import { QuantityStepper } from '@/components/forms/QuantityStepper'
import { Photo } from '@/components/media/Picture'
import type { LoadState } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isSame, type Id } from '@/utils/values'
import type { ServiceChoice, ServiceClass } from './useServiceChoice'

interface Props {
  choice: ServiceChoice
  confirm(one_level_id: Id, two_level_id: Id): void
}

/** Which of an expert's services, and how many of it. Only one whose price is on show can be ordered. */
export function ServiceTypePicker({ choice, confirm }: Props) {
  const { one, two, ones, twos, quantity } = choice
  const { data: service, state, refusal, reload } = choice.service
  const isReady = [choice.service, ones, twos].every((asked) => asked.state === 'ready')
  const heading = one?.child_classify_name

  function finish() {
    if (!one || !two) return toast(`请选择${heading || '服务类型'}`)
    if (!(int(quantity) >= 1)) return toast('请填写购买数量')
    choice.close()
    confirm(one.id, two.id)
  }

  return (
    <BottomSheet style={styles.sheet} onBack={choice.close} onOutside={choice.close}>
      <View style={styles.head}>
        <Photo uri={service.cover_pic} style={styles.cover} />
        {state === 'failed' && <FailedView isSmall retry={reload} refusal={refusal} />}
        {state === 'ready' && (
          <View style={[card.beside, styles.facts]}>
            <Cut lines={2} style={look.cardTitle}>
              {service.title}
            </Cut>
            <Price amount={service.goods_price} />
          </View>
        )}
      </View>
      <ScrollView style={styles.classes} contentContainerStyle={styles.groups}>
        <Classes title="服务类型" {...ones} chosen={one} choose={choice.chooseOne} />
        {!!one && <Classes title={heading} {...twos} chosen={two} choose={choice.chooseTwo} />}
      </ScrollView>
      <Line style={styles.quantity}>
        <Text style={look.cardTitle}>数量</Text>
        <QuantityStepper quantity={quantity} onChange={choice.setQuantity} />
      </Line>
      <JoinedButtons buttons={[{ title: '确定', onPress: isReady ? finish : undefined }]} style={styles.button} />
    </BottomSheet>
  )
}

interface ClassesProps {
  title?: string
  data: ServiceClass[]
  state: LoadState
  reload(): void
  chosen?: ServiceClass
  choose(one: ServiceClass): void
}

const Classes = ({ title, data, state, reload, chosen, choose }: ClassesProps) => (
  <View role="radiogroup" aria-label={title} style={styles.group}>
    <Text style={look.cardTitle}>{title}</Text>
    {state === 'failed' && <FailedView isSmall retry={reload} />}
    <Chips>
      {data.map((one) => (
        <Chip
          key={one.id}
          role="radio"
          label={one.classify_name ?? ''}
          isChosen={isSame(one.id, chosen?.id)}
          onPress={() => choose(one)}
        />
      ))}
    </Chips>
  </View>
)

const styles = StyleSheet.create({
  sheet: { gap: SW(30), padding: SW(30) },
  head: { flexDirection: 'row', gap: SW(24) },
  cover: { width: SW(160), height: SW(160), borderRadius: SW(12) },
  facts: { paddingVertical: SW(8) },
  classes: { flexGrow: 0 },
  groups: { gap: SW(30) },
  // Keeps a row's room while the classes load.
  group: { gap: SW(20), minHeight: SH(110) },
  quantity: { justifyContent: 'space-between' },
  button: { height: SH(80) },
})
