import type { StyleProp, ViewStyle } from 'react-native'
import { SignButton } from './small'
import { useRest } from './useRest'

export interface RowDeed<Row> {
  title: string
  picture: string
  run(row: Row): void
}

interface Props<Row> {
  of: Row
  /** From left to right, with false for what can't be done now. */
  deeds: (RowDeed<Row> | false)[]
  /** Of each. */
  style?: StyleProp<ViewStyle>
}

/** What can be done with a row, at the foot of its card. */
export function Deeds<Row>({ of, deeds, style }: Props<Row>) {
  const offered = deeds.filter((deed) => !!deed)
  const isResting = useRest(offered.map(({ title }) => title).join())
  return offered.map(({ title, picture, run }) => (
    <SignButton
      key={picture}
      title={title}
      picture={picture}
      style={style}
      onPress={isResting ? undefined : () => run(of)}
    />
  ))
}
