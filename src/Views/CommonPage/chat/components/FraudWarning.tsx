import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { lineOf, ST, SW } from '@/utils/ScreenUtils'

const WARNING =
  '防骗提示: 对方要求添加QQ、微信、转账、汇款等行为， 均可能涉嫌诈骗。近期利用 [ 添加微信 ] 行骗尤为严重，请谨慎添加。谨防刷单、线上工作、免费学习等求职陷阱。'

/** Closed, it stays away until the chat is opened again. */
export function FraudWarning() {
  const [isShown, setIsShown] = useState(true)
  if (!isShown) return null
  return (
    <View style={styles.strip}>
      <Text style={[look.hint, styles.warning]}>{WARNING}</Text>
      <Pressable role="button" aria-label="关闭提示" style={styles.close} onPress={() => setIsShown(false)}>
        <Text style={[look.body, styles.cross]}> x </Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', paddingLeft: SW(30), backgroundColor: '#FFF4EB' },
  warning: { flex: 1, paddingVertical: SW(14), fontSize: ST(22), lineHeight: lineOf(SW(32)), color: color.orange },
  close: { alignItems: 'center', justifyContent: 'center', width: SW(88) },
  cross: { color: color.orange },
})
