/*
 * Shows a web page as a preview among the details of a house, under a press layer that covers all
 * of it, so a tap opens the page on a screen of its own and does not act within the preview.
 */
import { StyleSheet, View } from 'react-native'
import { AfterPaint } from '@/components/basics/AfterPaint'
import { DetailPart } from '@/components/basics/DetailPart'
import { Pressable } from '@/platform/Pressable'
import { WebPage } from '@/platform/WebPage'
import { isWebAddress } from '@/platform/WebPage/types'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/**
 * Heads the part, names the press layer for screen readers and titles the opened page.
 */
const TITLE = 'VR看房'

/** A tour through a house, if it has one. A tap opens it over the whole screen. */
export const VrTour = ({ vr_src: url }: { vr_src?: string }) =>
  !!url &&
  isWebAddress(url) && (
    <DetailPart title={TITLE}>
      <View style={styles.box}>
        <AfterPaint>
          <WebPage url={url} />
        </AfterPaint>
        <Pressable
          role="link"
          aria-label={TITLE}
          style={StyleSheet.absoluteFill}
          onPress={() => NavigationService.navigate('Webview', { url, title: TITLE })}
        />
      </View>
    </DetailPart>
  )

/**
 * The absolute press layer adds no height, so the box sets its own.
 */
const styles = StyleSheet.create({
  box: { height: SW(398), borderRadius: SW(12), overflow: 'hidden', backgroundColor: color.inputBackground },
})
