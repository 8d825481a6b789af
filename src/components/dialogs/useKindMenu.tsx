/*
 * Lets the user pick one of several kinds from a dialog with radio buttons, and remembers the pick
 * for the next time. The hook keeps the last choice in a ref and returns a function that presents
 * `KindMenu`. The menu holds its own current choice for drawing, reports each press back to the
 * ref, and answers only when it is confirmed or closed.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { present } from '@/hooks/present'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { ConfirmDialog } from './ConfirmDialog'

interface Kind<Type> {
  type: Type
  name: string
  /** Its picture while it is chosen, and while another is. */
  chosen: string
  /**
   * `chosen` and `other` are gathered by a rest pattern in `KindMenu`, apart from `type` and
   * `name`.
   */
  other: string
}

/**
 * Gives `askKind`, which asks within a deed what is to be published and ends with nothing when the user closes it. It
 * begins with what was chosen last, or else with the first kind.
 */
export function useKindMenu<Type extends number>() {
  // A ref, since a new choice need not draw the host again. It lasts as long as the component that
  // uses the hook, and is forgotten when that unmounts.
  const last = useRef<Type>(undefined)
  // `kinds` needs at least one entry, because `kinds[0].type` is read when the last choice is not
  // among them. With 3 chosen last and only kinds 1 and 2 offered, the menu begins with 1.
  return (kinds: Kind<Type>[]) =>
    present<Type | undefined>(
      (answer) => (
        <KindMenu
          kinds={kinds}
          first={(kinds.find(({ type }) => type === last.current) ?? kinds[0]).type}
          onChoose={(type) => (last.current = type)}
          answer={answer}
        />
      ),
      undefined,
    )
}

interface Props<Type> {
  kinds: Kind<Type>[]
  first: Type
  /**
   * Called at each press, before anything is confirmed.
   */
  onChoose(type: Type): void
  /**
   * Called without a type, it ends the menu with no choice.
   */
  answer(type?: Type): void
}

function KindMenu<Type extends number>({ kinds, first, onChoose, answer }: Props<Type>) {
  // Begins with a valid kind, so confirming without a press answers that kind.
  const [chosen, choose] = useState(first)
  const close = () => answer()
  return (
    <ConfirmDialog
      modalVisible
      customMsg
      hideCancelBtn
      name="请选择你要发布的类别"
      sureText={t('sure')}
      clickSure={() => answer(chosen)}
      clickCancel={close}
      backAction={close}
    >
      <View role="radiogroup" style={styles.kinds}>
        {kinds.map(({ type, name, ...pictures }) => {
          // Exactly one kind is drawn as chosen as long as the types differ, which they must also
          // do to serve as keys.
          const isChosen = type === chosen
          return (
            <Pressable
              key={type}
              role="radio"
              aria-checked={isChosen}
              style={styles.kind}
              onPress={() => {
                // The state redraws the menu, and the ref behind `onChoose` keeps the choice. A
                // press followed by closing therefore answers nothing, yet the next menu begins
                // with the kind pressed.
                choose(type)
                onChoose(type)
              }}
            >
              <Icon picture={isChosen ? pictures.chosen : pictures.other} width={SIZE} />
              {isChosen && <Icon picture="/MoxTakeDelivery/select.png" width={TICK} style={styles.tick} />}
              <Text style={isChosen ? look.cardTitle : look.body}>{name}</Text>
            </Pressable>
          )
        })}
      </View>
    </ConfirmDialog>
  )
}

/** Three of them fit side by side. */
const SIZE = 140
/**
 * The side of the mark laid over the chosen picture, in the same units as `SIZE`.
 */
const TICK = 44

/**
 * The tick's `top` is 140 - 44 = 96, so its lower edge is level with that of a square picture.
 * Being absolute, it moves neither the picture nor the name when it appears.
 */
const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', justifyContent: 'space-around', marginBottom: SW(30), pointerEvents: 'box-none' },
  kind: { alignItems: 'center', gap: SW(16) },
  tick: { position: 'absolute', top: SW(SIZE - TICK), right: 0 },
})
