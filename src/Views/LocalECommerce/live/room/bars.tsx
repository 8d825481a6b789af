// Above and below the picture, in both rooms.
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Cut } from '@/components/cards/listing'
import { OptionSheet } from '@/components/dialogs/OptionSheet'
import { Icon, Photo } from '@/components/media/Picture'
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import type { LiveRecord } from '../LiveRecord'

const PICTURES = '/LocalECommerce/Live'

interface TopProps {
  live: Partial<LiveRecord>
  peopleNum: number
  /** What can be done in this room, besides "刷新". */
  entry: { name: string; run(): void }
  refresh(): void
  close(): void
  /** Beside the shop. */
  children?: ReactNode
}

export function RoomTopBar({ live, peopleNum, entry, refresh, close, children }: TopProps) {
  const [isMenuOpen, setMenuOpen] = useState(false)
  const entries = [entry, { name: '刷新', run: refresh }, { name: '取消', run() {} }]
  const choose = (at: number) => {
    setMenuOpen(false)
    entries[at].run()
  }
  return (
    <AtTop>
      <View style={styles.shop}>
        <Photo uri={live.logo} style={styles.logo} />
        <View style={styles.texts}>
          <Cut style={[look.secondary, styles.white]}>{live.shop_name}</Cut>
          <Text numberOfLines={1} style={[look.time, styles.white]}>
            {peopleNum}人观看
          </Text>
        </View>
        {children}
      </View>
      <View style={styles.gap} />
      <PictureButton
        label="更多"
        picture={`${PICTURES}/more.png`}
        width={36}
        style={[styles.sign, styles.shaded]}
        onPress={() => setMenuOpen(true)}
      />
      <CloseRoomButton onPress={close} />
      <OptionSheet
        modalVisible={isMenuOpen}
        list={entries.map(({ name }, at) => ({ id: at + 1, name }))}
        handleClickOpt={choose}
      />
    </AtTop>
  )
}

export const AtTop = ({ children }: { children: ReactNode }) => (
  <View style={[styles.top, { paddingTop: useStatusBarHeight() }]}>{children}</View>
)

export const CloseRoomButton = ({ onPress }: { onPress(): void }) => (
  <PictureButton
    label="关闭直播间"
    picture={`${PICTURES}/close.png`}
    width={36}
    style={[styles.sign, styles.shaded]}
    onPress={onPress}
  />
)

const FOLLOWED = 1
const NOT_FOLLOWED = 2

/** Follows the shop, or no longer. Before anybody knows which, it says nothing. */
export function FollowShopButton({ is_focus, onPress }: { is_focus?: Id; onPress(): void }) {
  const state = int(is_focus)
  return (
    <Pressable
      role="button"
      hitSlop={SW(16)}
      style={[styles.follow, state === NOT_FOLLOWED && styles.toFollow]}
      onPress={onPress}
    >
      {state === NOT_FOLLOWED && (
        <>
          <Icon picture={`${PICTURES}/no_attention.png`} width={20} />
          <Text style={[look.time, styles.white]}>关注</Text>
        </>
      )}
      {state === FOLLOWED && (
        <>
          <Icon picture={`${PICTURES}/attention.png`} width={20} />
          <Text style={look.time}>已关注</Text>
        </>
      )}
    </Pressable>
  )
}

interface BottomProps {
  placeholder: string
  write(): void
  /** The room's own signs. */
  children: ReactNode
}

export const RoomBottomBar = ({ placeholder, write, children }: BottomProps) => (
  <View style={styles.bottom}>
    <Pressable role="button" style={styles.pill} onPress={write}>
      <Text numberOfLines={1} style={[look.body, styles.faint]}>
        {placeholder}
      </Text>
    </Pressable>
    {children}
  </View>
)

interface SignProps {
  label: string
  /** Among the pictures of live shows. */
  picture: string
  onPress(): void
}

export const RoomSign = ({ picture, ...button }: SignProps) => (
  <PictureButton {...button} picture={`${PICTURES}/${picture}`} width={72} style={styles.sign} />
)

const SHADE = 'rgba(0, 0, 0, 0.4)'

const styles = StyleSheet.create({
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(20),
    paddingHorizontal: SW(24),
    pointerEvents: 'box-none',
  },
  shop: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: SW(12),
    height: SW(80),
    marginVertical: SH(12),
    paddingLeft: SW(6),
    paddingRight: SW(20),
    borderRadius: SW(40),
    backgroundColor: SHADE,
  },
  logo: { width: SW(68), height: SW(68), borderWidth: SW(3), borderColor: color.white, borderRadius: SW(34) },
  texts: { flexShrink: 1, maxWidth: SW(280) },
  white: { color: color.white },
  faint: { color: 'rgba(255, 255, 255, 0.8)' },
  gap: { flex: 1, pointerEvents: 'none' },
  sign: { width: SW(72), height: SW(72) },
  shaded: { borderRadius: SW(36), backgroundColor: SHADE },
  follow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SW(6),
    minWidth: SW(100),
    height: SW(48),
    paddingHorizontal: SW(14),
    borderRadius: SW(24),
    backgroundColor: color.white,
  },
  toFollow: { backgroundColor: color.orange },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: SW(20), paddingVertical: SH(16) },
  pill: {
    flex: 1,
    justifyContent: 'center',
    height: SH(72),
    paddingHorizontal: SW(30),
    borderRadius: SH(36),
    backgroundColor: SHADE,
  },
})
