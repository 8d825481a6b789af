import { StyleSheet, View } from 'react-native'
import type { Operation } from '@/api/client/operation'
import { FailedView } from '@/components/basics/EmptyView'
import { Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { FormPart } from '@/components/forms/FormPart'
import { RadioMark } from '@/components/forms/Radio'
import { useRows } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isSame, listOf, type Id } from '@/utils/values'

interface Class {
  classify_id: Id
  classify_name: string
}
type FirstClass = Class & { children?: Class[] }

interface Props {
  load: Operation<'type'>
  /** The ids of second-level classes. */
  chosen: Id[]
  /** Without it there is nothing to choose. */
  onChoose?(ids: Id[]): void
}

const secondsOf = ({ children }: FirstClass) => listOf(children).map(({ classify_id }) => classify_id)

/** The classes of goods in two levels. One of the first stands for all that are in it. */
export function ClassTicks({ load, chosen, onChoose }: Props) {
  const classes = useRows(() => load<FirstClass[]>({ type: 2 }), [load])
  const isChosen = (id: Id) => chosen.some((one) => isSame(one, id))

  /** Turns some of them over; the others stay. The server gets them as they stand in the tree. */
  const pressOf = (ids: Id[], isOn: boolean) =>
    onChoose &&
    (() => {
      const all = new Set(classes.data.flatMap(secondsOf))
      onChoose([...all].filter((id) => (ids.includes(id) ? !isOn : isChosen(id))))
    })

  return (
    <FormPart title="参与分类：">
      {classes.state === 'loading' && <Paragraph widths={[30, 100, 30, 100]} />}
      {classes.state === 'failed' && <FailedView isSmall retry={classes.reload} refusal={classes.refusal} />}
      {classes.data.map((first) => {
        const ids = secondsOf(first)
        const isWhole = ids.length > 0 && ids.every(isChosen)
        return (
          <View key={first.classify_id} role="group" aria-label={first.classify_name}>
            <Tick label={first.classify_name} isChosen={isWhole} onPress={pressOf(ids, isWhole)} />
            <View style={styles.seconds}>
              {listOf(first.children).map(({ classify_id: id, classify_name }) => (
                <View key={id} style={styles.second}>
                  <Tick label={classify_name} isChosen={isChosen(id)} onPress={pressOf([id], isChosen(id))} />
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
