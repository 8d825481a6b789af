/*
 * Loads the points settings once per mount and shows a floating picture if the switch for this
 * module is on. A press on the picture opens the points screen; the cross hides the entrance for
 * as long as the same settings object is in use. The host can reload through the ref, and the new
 * answer is then judged afresh.
 */
import { useImperativeHandle, useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { useLoad } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { PointsEntryModule, type ValueOf } from '@/utils/numberings'
import { lineOf, ST, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { PictureButton } from './PictureButton'

/**
 * Maps each module to the field of the settings that switches its entrance on. `as const` keeps
 * the names literal, so `PointsSettings` gets its keys from here and a misspelt field fails the
 * type check.
 */
const SWITCHES = {
  [PointsEntryModule.shops]: 'index_shop',
  [PointsEntryModule.homeServices]: 'index_family',
  [PointsEntryModule.news]: 'index_news',
  [PointsEntryModule.circle]: 'index_friend',
  [PointsEntryModule.benefits]: 'index_welfare',
  [PointsEntryModule.professional]: 'index_service',
  [PointsEntryModule.errands]: 'index_deliver',
  [PointsEntryModule.jobs]: 'index_job',
  [PointsEntryModule.houses]: 'index_house',
  [PointsEntryModule.secondHand]: 'index_hand',
  [PointsEntryModule.carpool]: 'index_car',
  [PointsEntryModule.appHome]: 'index_index',
} as const

export type PointsSettings = Record<ValueOf<typeof SWITCHES>, Id> & { integral_cover: string }

export interface RewardsHandle {
  /** Asks for the settings again, which also brings back an entrance that the user has closed. */
  getSetting(): void
}

/**
 * `ref` is an ordinary prop here, without `forwardRef`.
 */
interface Props {
  module_type: ValueOf<typeof PointsEntryModule>
  ref?: Ref<RewardsHandle>
}

/** Floats over a home, where the platform wants it, and leads to the user's points. */
export function RewardsEntrance({ module_type, ref }: Props) {
  const { data: info, reload } = useLoad(() => BenefitsApi.integralSystemInfo<PointsSettings>(), [])
  // Holds the settings object that was closed, not a boolean. After a reload `info` is another
  // object, the two no longer match, and the entrance returns without any reset.
  const [closedFor, setClosedFor] = useState<object>()
  // Has no dependency list, so the handle is renewed on each render and `getSetting` is the
  // current `reload`.
  useImperativeHandle(ref, () => ({ getSetting: reload }))

  // For the news module this reads `info.index_news`; unless that passes `isOne`, nothing is
  // drawn, whatever the other switches say.
  if (info === closedFor || !isOne(info[SWITCHES[module_type]])) return null
  return (
    <View style={styles.box}>
      <PictureButton
        label="我的积分"
        picture={info.integral_cover}
        width={SIZE}
        onPress={() => NavigationService.navigate('BenefitsIntegral')}
      />
      <Pressable
        role="button"
        aria-label="关闭"
        hitSlop={OUTWARDS}
        style={styles.close}
        onPress={() => setClosedFor(info)}
      >
        <Text style={styles.cross}>+</Text>
      </Pressable>
    </View>
  )
}

/** As small as the way to customer service: it lies on what people read. */
const SIZE = 80
/** The rest of the cross's reach would take presses from the picture. */
const OUTWARDS = { top: SW(40), right: SW(30), left: SW(10) }

/**
 * The box itself takes no presses, only its two buttons do, so the page stays usable around them.
 * The cross is a plus sign turned by 45 degrees.
 */
const styles = StyleSheet.create({
  box: { position: 'absolute', right: SW(38), bottom: SW(100), pointerEvents: 'box-none' },
  close: {
    position: 'absolute',
    top: SW(-8),
    right: SW(-8),
    alignItems: 'center',
    justifyContent: 'center',
    width: SW(34),
    height: SW(34),
    borderRadius: SW(17),
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  cross: { fontSize: ST(30), lineHeight: lineOf(SW(34)), color: color.white, transform: [{ rotate: '45deg' }] },
})
