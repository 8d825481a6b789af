import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { isClosedModule, type Switches } from '@/components/modules/ModuleHelpers'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { certificationRows, HELD, NOT_HELD, type CertificationRow, type Roles } from './rows'

/** `userInfo` is the opener's profile, shown until a newer one is here. */
export default function MoreCertification({ userInfo = {} }: { userInfo?: Roles }) {
  const profile = useLoad(() => CommonApi.userInfo<Roles>({}), [], { onReturn: true })
  const switches = useLoad(() => CommonApi.appModuleSwitch<Switches>(), [])
  return (
    <Page style={styles.page}>
      {certificationRows(profile.state === 'ready' ? profile.data : userInfo).map((row) => (
        <Row key={row.title} {...row} isClosed={!!row.line && isClosedModule(row.line, switches.data)} />
      ))}
    </Page>
  )
}

function Row({ icon, title, is_auth, des, res, apply, isClosed }: CertificationRow & { isClosed: boolean }) {
  const act = useAction()
  const isHeld = is_auth === HELD
  const canApply = is_auth === NOT_HELD && !!apply
  return (
    <Pressable
      role={canApply ? 'button' : undefined}
      disabled={!canApply}
      style={styles.row}
      onPress={() => (isClosed ? toast('当前平台未开通此功能') : act(async () => apply?.()))}
    >
      <Icon picture={icon} width={72} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={[look.cardTitle, is_auth === NOT_HELD && styles.grey]}>{t(title)}</Text>
          <Text style={[look.time, styles.badge, isHeld && styles.held]}>{isHeld ? '已认证' : '未认证'}</Text>
        </View>
        {isHeld && <Text style={look.hint}>{des}</Text>}
      </View>
      {isHeld && <Text style={look.secondary}>{res}</Text>}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  row: { ...CommonStyles.borderLine_1px, flexDirection: 'row', alignItems: 'center', gap: SW(20), minHeight: SH(124) },
  texts: { flex: 1, gap: SH(8) },
  head: { flexDirection: 'row', alignItems: 'center', gap: SW(12) },
  grey: { color: color.textGrayColorTwo },
  badge: { paddingHorizontal: SW(8), borderWidth: 1, borderRadius: SW(6), borderColor: color.btnBorderColor },
  held: { color: color.themeColor, borderColor: color.themeColor },
})
