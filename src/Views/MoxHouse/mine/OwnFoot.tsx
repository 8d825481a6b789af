import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SignButton } from '../../../components/buttons/small'
import { useRest } from '../../../components/buttons/useRest'
import { SH, SW } from '../../../utils/ScreenUtils'

interface Button<Published> {
  title: string
  picture: string
  run(of: Published): void
}

interface Props<Published> {
  of: Published
  /** From left to right, with false for what can't be done now. */
  buttons: (Button<Published> | false)[]
  /** How it stands. */
  children?: ReactNode
}

/** What its owner can do with something published, below its card. */
export function OwnFoot<Published>({ of, buttons, children }: Props<Published>) {
  const offered = buttons.filter((button) => !!button)
  const isResting = useRest(offered.map(({ title }) => title).join())
  return (
    <View style={styles.foot}>
      {children}
      <View style={styles.buttons}>
        {offered.map(({ title, picture, run }) => (
          <SignButton key={picture} title={title} picture={picture} onPress={() => isResting || run(of)} />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', gap: SW(16), minHeight: SH(72) },
  buttons: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: SW(24) },
})
