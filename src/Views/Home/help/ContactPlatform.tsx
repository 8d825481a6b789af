import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { Page } from '@/components/basics/Page'
import { ImageContentLeft } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { useLoad } from '@/hooks/useLoad'
import { Image } from '@/platform/Image'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { callPhone, copyText } from '@/utils/contact'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'

interface PlatformContactRecord {
  logo: string
  platform_name: string
  telephone: string
  email: string
  contact_wechat: string
  contact_qq: string
  address: string
}

export default function ContactPlatform() {
  const contact = useLoad(() => CommonApi.getContactPlatformInfo<PlatformContactRecord>(), [])
  const { logo, platform_name, telephone, email, contact_wechat, contact_qq, address } = contact.data

  return (
    <Page {...contact} skeleton={<ImageContentLeft />} style={CommonStyles.boxPadding}>
      <View style={CommonStyles.flexCenter}>
        <Image uri={logo} style={styles.logo} />
        <View style={styles.name}>
          <Text numberOfLines={2} style={look.title}>
            {platform_name}
          </Text>
          <Text style={[look.hint, styles.motto]}>轻松 | 便捷 | 简单</Text>
        </View>
      </View>

      <Text role="heading" style={[look.heading, styles.section]}>
        联系我们
      </Text>
      <Line label="联系电话：" value={telephone} action="拨打" onPress={() => callPhone(telephone)} />
      <Line label="电子邮箱：" value={email} action="复制" onPress={() => copyText(email)} />
      <Line label="微信：" value={contact_wechat} action="复制" onPress={() => copyText(contact_wechat)} />
      <Line label="QQ：" value={contact_qq} action="复制" onPress={() => copyText(contact_qq)} />
      <Line label="公司地址：" value={address} />

      <View style={styles.button}>
        <GuardedButton title="立即联系" uploadTo={() => callPhone(telephone)} />
      </View>
    </Page>
  )
}

interface LineProps {
  label: string
  value?: string
  action?: string
  onPress?(): void
}

const Line = ({ label, value, action, onPress }: LineProps) => (
  <View style={styles.line}>
    <Text style={[CommonStyles.fourTeenTextTextH, styles.label]}>{label}</Text>
    <Text style={[look.body, styles.value]}>{value}</Text>
    {action && (
      <Pressable role="button" aria-label={action + label.slice(0, -1)} hitSlop={SH(20)} onPress={onPress}>
        <Text style={[look.link, styles.action]}>{action}</Text>
      </Pressable>
    )}
  </View>
)

const styles = StyleSheet.create({
  logo: { width: SW(120), height: SW(120), borderRadius: SW(60), backgroundColor: color.inputBackground },
  name: { flex: 1, marginLeft: SW(24) },
  motto: { marginTop: SH(12) },
  section: { marginTop: SH(60), marginBottom: SH(12) },
  line: { ...CommonStyles.borderLine_1px, flexDirection: 'row', paddingVertical: SH(24) },
  label: { flexShrink: 0, width: SW(170), lineHeight: lineOf(SH(40)) },
  value: { flex: 1, minWidth: 0, lineHeight: lineOf(SH(40)) },
  action: { marginLeft: SW(20), lineHeight: lineOf(SH(40)), textDecorationLine: 'underline' },
  button: { marginTop: SH(80) },
})
