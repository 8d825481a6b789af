import { StyleSheet } from 'react-native'
import { look } from '../../styles'
import { ST } from '../../utils/ScreenUtils'
import type { Id } from '../../utils/values'
import { Text } from '../basics/Text'

/** An amount as the server gave it, its sign and its fraction smaller than the yuan. */
export function Price({ amount }: { amount?: Id }) {
  const [yuan, fraction] = String(amount ?? '').split('.')
  return (
    <Text numberOfLines={1} style={look.price}>
      <Text style={styles.sign}>￥</Text>
      {yuan}
      {!!fraction && <Text style={styles.fraction}>.{fraction}</Text>}
    </Text>
  )
}

const styles = StyleSheet.create({ sign: { fontSize: ST(22) }, fraction: { fontSize: ST(26) } })
