import { StyleSheet, View } from 'react-native'
import { ShopClassifyApi } from '../../../api/ShopClassifyApi'
import { FailedView } from '../../../components/basics/EmptyView'
import { Paragraph } from '../../../components/basics/Placeholders'
import { Text } from '../../../components/basics/Text'
import { FormPart } from '../../../components/forms/FormPart'
import { RadioMark } from '../../../components/forms/Radio'
import { useRows } from '../../../hooks/useLoad'
import { Pressable } from '../../../platform/Pressable'
import { look } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import { isSame, listOf, type Id } from '../../../utils/values'

interface Class {
  classify_id: Id
  classify_name: string
}
type FirstClass = Class & { children?: Class[] }

interface Props {
  /** The ids of second-level classes. */
  chosen: Id[]
  /** Without it there is nothing to choose. */
  onChoose?(ids: Id[]): void
}

/** The classes of goods in two levels. One of the first stands for all that are in it. */
export function ClassTicks({ chosen, onChoose }: Props) {
  const classes = useRows(() => ShopClassifyApi.getGoodsClassifyList<FirstClass[]>({ type: 2 }), [])
  const isChosen = ({ classify_id }: Class) => chosen.some((id) => isSame(id, classify_id))
  const secondsOf = ({ children }: FirstClass) => listOf(children)

  /** Turns some of them over; the others stay. */
  const pressOf = (some: Class[], isOn: boolean) =>
    onChoose &&
    (() => {
      const all = classes.data.flatMap(secondsOf)
      onChoose(all.filter((one) => (some.includes(one) ? !isOn : isChosen(one))).map(({ classify_id }) => classify_id))
    })

  return (
    <FormPart title="参与分类：">
      {classes.state === 'loading' && <Paragraph widths={[30, 100, 30, 100]} />}
      {classes.state === 'failed' && <FailedView isSmall retry={classes.reload} refusal={classes.refusal} />}
      {classes.data.map((first) => {
        const seconds = secondsOf(first)
        const isWhole = seconds.length > 0 && seconds.every(isChosen)
        return (
          <View key={first.classify_id} role="group" aria-label={first.classify_name}>
            <Tick label={first.classify_name} isChosen={isWhole} onPress={pressOf(seconds, isWhole)} />
            <View style={styles.seconds}>
              {seconds.map((second) => (
                <View key={second.classify_id} style={styles.second}>
                  <Tick
                    label={second.classify_name}
                    isChosen={isChosen(second)}
                    onPress={pressOf([second], isChosen(second))}
                  />
                </View>
              ))}
            </View>
          </View>
        )
      })}
    </FormPart>
  )
}

const Tick = ({ label, isChosen, onPress }: { label: string; isChosen: boolean; onPress?(): void }) => (
  <Pressable
    role="checkbox"
    aria-checked={isChosen}
    disabled={!onPress}
    style={[styles.tick, !onPress && !isChosen && styles.faint]}
    onPress={() => onPress?.()}
  >
    <RadioMark isChosen={isChosen} />
    <Text numberOfLines={1} style={[look.body, styles.label]}>
      {label}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  seconds: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: SW(46) },
  second: { width: '33.3%', paddingRight: SW(12) },
  tick: { flexDirection: 'row', alignItems: 'center', gap: SW(12), minHeight: SH(72) },
  label: { flexShrink: 1 },
  faint: { opacity: 0.4 },
})
