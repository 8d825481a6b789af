/*
 * Draws a row with a share button on the left and two joined buttons, chat and call, on the right.
 * All three work on the one `item`: its `id` goes into the share link's parameters and the chat's,
 * and its `phone` goes to `playReallyCall`. Nothing is stored here, so each press uses the item of
 * the latest render.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { JoinedButtons } from '../buttons/JoinedButtons'
import type { HouseWantedPost } from '../cards/HouseWantedCard'
import { Gap, useOpenLayout } from '../cards/listing'
import { HomeFromType } from '../chat/openChat'
import { Icon } from '../media/Picture'
import { playReallyCall } from '../modules/ModuleHelpers'
import { openShareSheet } from '../share/ShareSheet'

interface Props {
  /**
   * The post's own fields supply the share sheet's title and description; `id` is required because
   * both sharing and chatting refer to the post by it.
   */
  item: HouseWantedPost & { id: Id; phone?: string }
  isHome?: boolean
}

/** The foot of a `HouseWantedCard`: share the post, chat with its author, or call them. */
export function ContactBar({ item, isHome }: Props) {
  // Decides the ground only: when the layout is not open, the bar gets a white ground with rounded
  // lower corners, to end the card above it.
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
  // The whole post travels along as `customData`. `homeFromType` is written after the spread, so
  // it wins over a field of that name in the post.
  const chat = () =>
    NavigationService.navigate('ChatPages', {
      id: item.id,
      fromType: 8,
      customData: { ...item, homeFromType: HomeFromType.hirePurchase },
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
      <JoinedButtons
        size={24}
        style={styles.buttons}
        buttons={[
          { title: t('chat'), ground: color.orange, onPress: chat },
          { title: t('makePhone'), onPress: () => playReallyCall(item.phone) },
        ]}
      />
    </View>
  )
}

/**
 * The joined buttons have a fixed width of 320, and `Gap` stands between them and the share
 * button.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: SW(22), paddingHorizontal: SW(24) },
  foot: { borderBottomLeftRadius: SW(12), borderBottomRightRadius: SW(12), backgroundColor: color.white },
  share: { flexDirection: 'row', alignItems: 'center', gap: SW(10) },
  buttons: { width: SW(320), height: SW(60) },
})
