/*
 * Draws the head of a home page: an optional platform name, and below it a row with the region,
 * the search link and the buttons that the flags ask for. The platform's name and kind come from
 * the app's store, the region from `useRegion`. Only the layout choice is kept here, and each
 * switch of it is reported to the owner. The other presses navigate or call back.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color, look } from '@/styles'
import { WriteOffKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { MessageBell, type BellType } from '../buttons/MessageBell'
import { PictureButton } from '../buttons/PictureButton'
import { Icon } from '../media/Picture'
import { useRegion } from '../place/useRegion'
import { SearchLink } from './SearchLink'

/**
 * The arrangement in force, not the one that the button leads to.
 */
type Layout = 'row' | 'column'

interface Props {
  showPlatformName?: boolean
  /** For a coloured ground. */
  whiteStyle?: boolean
  showScan?: boolean
  messageShow?: boolean
  messageType?: BellType
  showLayout?: boolean
  handleChangeLayout?(layout: Layout): void
  /**
   * Told the measured height at the first layout and after each change, for instance when the
   * platform's name appears.
   */
  setWrapHeight?(height: number): void
  /**
   * Without it the search link is still drawn, but a press does nothing.
   */
  jumpSearchPage?(): void
}

/** The top of a line's home: the region, the way to its search, and a few buttons. The screen gives it its ground. */
export function LocationHeader({ whiteStyle, handleChangeLayout, setWrapHeight, jumpSearchPage, ...shown }: Props) {
  const platformName = useAppState(({ LoginReducer }) => LoginReducer.curPlatformName)
  // Selects the region's picture and its side, after the name on an open platform and before it
  // otherwise, as well as the picture and size of the scan button.
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  // `reloadRegion` is handed to the `SelectPlatform` screen as `onRefresh`, so that screen can
  // have the region here renewed.
  const { region, reloadRegion } = useRegion()
  // The owner isn't told of this first value, so its list has to start as 'row' too, or the two
  // would be out of step.
  const [lay, setLay] = useState<Layout>('row')
  // Colours the texts and tints the scan and layout buttons. The region's icons aren't tinted;
  // they have a white picture of their own.
  const ink = whiteStyle ? color.white : color.textGrayColor

  const switchLayout = () => {
    // Worked out once for both calls, because `lay` keeps its old value until the next render:
    // from 'row', the state and the owner both get 'column'.
    const next = lay === 'row' ? 'column' : 'row'
    setLay(next)
    handleChangeLayout?.(next)
  }

  return (
    <View style={styles.header} onLayout={({ nativeEvent }) => setWrapHeight?.(nativeEvent.layout.height)}>
      {shown.showPlatformName && !!platformName && (
        <Text numberOfLines={1} style={[look.heading, styles.platform, { color: ink }]}>
          {platformName}
        </Text>
      )}
      <View style={styles.bar}>
        <Pressable
          role="button"
          hitSlop={SW(14)}
          style={styles.region}
          onPress={() => NavigationService.navigate('SelectPlatform', { onRefresh: reloadRegion })}
        >
          {!isOpenPlatform && <Icon picture={whiteStyle ? '/home/whiteLoca.png' : '/home/address.png'} width={30} />}
          <Text numberOfLines={1} style={[look.cardTitle, styles.shrinks, { color: ink }]}>
            {region}
          </Text>
          {isOpenPlatform && <Icon picture={whiteStyle ? '/home/NewYear/up.png' : '/home/News/up.png'} width={24} />}
        </Pressable>
        <SearchLink placeholder={t('searchPlaceholder')} onPress={() => jumpSearchPage?.()} />
        {shown.showScan && (
          <PictureButton
            label="扫一扫"
            picture={isOpenPlatform ? '/home/News/saoma2x.png' : '/Phase2/welfare/scan.png'}
            width={isOpenPlatform ? 42 : 48}
            tint={ink}
            onPress={() => NavigationService.navigate('LocalECommerceWriteOffQRCode', { type: WriteOffKind.goods })}
          />
        )}
        {shown.messageShow && <MessageBell imgType={shown.messageType} />}
        {shown.showLayout && (
          <PictureButton
            label="切换布局"
            picture={lay === 'row' ? '/scondHandMarket/colLay.png' : '/scondHandMarket/rowLay.png'}
            width={46}
            tint={ink}
            onPress={switchLayout}
          />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: SW(30), paddingVertical: SH(14) },
  platform: { marginBottom: SH(8), textAlign: 'center' },
  bar: { flexDirection: 'row', alignItems: 'center', gap: SW(22) },
  region: { flexDirection: 'row', alignItems: 'center', gap: SW(6), maxWidth: SW(210), height: SW(64) },
  shrinks: { flexShrink: 1 },
})
