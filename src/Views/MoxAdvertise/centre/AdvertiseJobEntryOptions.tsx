import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Page } from '../../../components/basics/Page'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { proveName } from '../../../components/dialogs/proveName'
import { RadioMark } from '../../../components/forms/Radio'
import { useAction } from '../../../hooks/useAction'
import { useScreen } from '../../../hooks/useScreen'
import { Pressable } from '../../../platform/Pressable'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { FirmType } from '../codes'

const KINDS = [
  { type: FirmType.enterprise, title: '找工作' },
  { type: FirmType.shop, title: '找人才' },
]

export default function AdvertiseJobEntryOptions() {
  const [chosen, choose] = useState<number>(FirmType.enterprise)
  const act = useAction()
  const { close } = useScreen()
  const prove = (then?: () => void) =>
    act(async () => {
      const isProved = await proveName('入驻需要实名认证可发布，现在去实名认证吗？')
      if (isProved) then?.()
      else if (isProved === false) close()
    })
  const begin = useEffectEvent(() => prove())
  useEffect(() => begin(), [])

  return (
    <Page style={styles.page}>
      <Text role="heading" style={look.title}>
        请选择身份类型
      </Text>
      <Text style={look.hint}>温馨提示：待确认</Text>
      <View role="radiogroup" style={styles.kinds}>
        {KINDS.map(({ type, title }) => (
          <Pressable
            key={type}
            role="radio"
            aria-checked={type === chosen}
            style={[styles.kind, type === chosen && styles.chosen]}
            onPress={() => choose(type)}
          >
            <View style={styles.words}>
              <Text style={look.heading}>{title}</Text>
              <Text style={look.hint}>请谨慎选择</Text>
            </View>
            <RadioMark isChosen={type === chosen} />
          </Pressable>
        ))}
      </View>
      <GuardedButton
        title="下一步"
        uploadTo={() => prove(() => NavigationService.navigate('EnterpriseSettlement', { type: chosen, comeType: 1 }))}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  page: { gap: SW(12), padding: SW(30) },
  kinds: { gap: SW(24), marginTop: SW(28), marginBottom: SW(60) },
  kind: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: SW(30),
    borderWidth: 1,
    borderColor: color.borderBottomColor,
    borderRadius: SW(16),
  },
  chosen: { borderColor: color.themeColor, backgroundColor: '#19D1E31A' },
  words: { flex: 1, gap: SW(12) },
})
