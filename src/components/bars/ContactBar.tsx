import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { Pressable } from '../../platform/Pressable'
import { NavigationService } from '../../router/NavigationService'
import { color, look } from '../../styles'
import { ShareTitleKind, ShareTokenModule } from '../../utils/numberings'
import { ST, SW } from '../../utils/ScreenUtils'
import { SharePaths } from '../../utils/SharePaths'
import type { Id } from '../../utils/values'
import { Text } from '../basics/Text'
import type { HouseWantedPost } from '../cards/HouseWantedCard'
import { Gap, useOpenLayout } from '../cards/listing'
import { Icon } from '../media/Picture'
import { playReallyCall } from '../modules/ModuleHelpers'
import { openShareSheet } from '../share/ShareSheet'

interface Props {
  item: HouseWantedPost & { id: Id; phone?: string }
  isHome?: boolean
}

/** The foot of a `HouseWantedCard`: share the post, chat with its author, or call them. */
export function ContactBar({ item, isHome }: Props) {
  const isOpen = useOpenLayout(isHome)
  const share = () =>
    openShareSheet({
      title: item.title,
      des: item.requirement,
      linkUrl: SharePaths.getPath(10),
      share_module: ShareTitleKind.house,
      notShow: 8,
      tokenParameter: { jump_id: item.id, module_type: ShareTokenModule.houseWanted },
    })
  const chat = () =>
    NavigationService.navigate('ChatPages', {
      id: item.id,
      fromType: 8,
      customData: { ...item, homeFromType: 5 },
      notDisconnect: false,
      infoShow: true,
    })

  return (
    <View style={[styles.bar, !isOpen && styles.foot]}>
      <Pressable role="button" hitSlop={SW(24)} style={styles.share} onPress={share}>
        <Icon picture="/zorGroup/share.png" width={32} />
        <Text style={look.secondary}>{t('share')}</Text>
      </Pressable>
      <Gap />
      <Pressable role="button" hitSlop={TALLER} style={[styles.half, styles.left]} onPress={chat}>
        <Text style={styles.label}>{t('chat')}</Text>
      </Pressable>
      <Pressable
        role="button"
        hitSlop={TALLER}
        style={[styles.half, styles.right]}
        onPress={() => playReallyCall(item.phone)}
      >
        <Text style={styles.label}>{t('makePhone')}</Text>
      </Pressable>
    </View>
  )
}

const TALLER = { top: SW(14), bottom: SW(14) }
const ROUND = SW(30)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: SW(22), paddingHorizontal: SW(24) },
  foot: { borderBottomLeftRadius: SW(12), borderBottomRightRadius: SW(12), backgroundColor: color.white },
  share: { flexDirection: 'row', alignItems: 'center', gap: SW(10) },
  half: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SW(160),
    height: 2 * ROUND,
    paddingHorizontal: SW(20),
  },
  left: { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND, backgroundColor: color.orange },
  right: { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND, backgroundColor: color.themeColor },
  label: { fontSize: ST(24), fontWeight: '700', color: color.white },
})
