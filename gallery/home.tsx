/*
 * Shows the home page and the red packet curtain. The page sits in a box of limited height, with
 * the bottom bar when the store asks for it. The curtain is driven from outside, through a ref
 * whose method the button calls.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { BottomNav } from '@/app/BottomNav'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { useAppState } from '@/store/useAppState'
import { screenH } from '@/utils/ScreenUtils'
import { RedPacketCurtain as Curtain, type RedPacketHandle } from '@/Views/Home'
import Home from '@/Views/Home/home/HomeIndex'

/** The switch at the gallery's foot chooses its layout. */
export function HomeIndex() {
  const showBottomNav = useAppState((state) => state.BottomTabReducer.showBottomNav)
  return (
    <View style={{ height: screenH - 100 }}>
      <Home />
      {showBottomNav && <BottomNav curRouter="HomeIndex" />}
    </View>
  )
}

/** Sign in as `jobSeeker`, for whom a packet waits. */
export function RedPacketCurtain() {
  // Null until the curtain has mounted, hence the optional call. The button passes on what the
  // check returns.
  const curtain = useRef<RedPacketHandle>(null)
  return (
    <>
      <GuardedButton title="查看红包" uploadTo={() => curtain.current?.checkIsHasPacket()} />
      <Curtain ref={curtain} packetType={1} />
    </>
  )
}
