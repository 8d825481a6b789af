import { useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { AppConfig } from '@/config/AppConfig'
import { Image } from '@/platform/Image'
import type { ImageProps } from '@/platform/Image/types'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'

interface IconProps extends Omit<ImageProps, 'uri'> {
  /** A path among the app's own pictures, "/home/back.png", or a whole address. */
  picture?: string
  /** In design units. */
  width: number
  height?: number
}

/** A sign or an illustration, fitted into its size. */
export const Icon = ({ picture, width, height = width, style, ...image }: IconProps) => (
  <Image
    resizeMode="contain"
    {...image}
    uri={addressOf(picture)}
    style={[{ width: SW(width), height: SW(height) }, style]}
  />
)

interface GroundProps extends Pick<ImageProps, 'resizeMode' | 'style' | 'onError' | 'onLoadEnd'> {
  picture?: string
  /** In design units. Without it the ground is as high as what lies on it. */
  height?: number
}

/** One of the app's own pictures behind its neighbours, as wide as what holds them all. */
export const Ground = ({ picture, height, style, ...image }: GroundProps) => (
  <Image
    resizeMode="stretch"
    {...image}
    uri={addressOf(picture)}
    style={[StyleSheet.absoluteFill, !!height && { height: SW(height) }, style]}
  />
)

/** That of a page's coloured upper end. The white words on it can be read before it has come, and if it never does. */
export function PageGround(ground: GroundProps) {
  const [end, setEnd] = useState<'lost' | 'shown'>()
  return (
    <Ground
      {...ground}
      style={end !== 'shown' && themed}
      onError={() => setEnd('lost')}
      onLoadEnd={() => setEnd((known) => known ?? 'shown')}
    />
  )
}

const themed = { backgroundColor: color.themeColor }

interface PhotoProps extends ImageProps {
  /** Whose it is. Who has no picture shows the first letter. */
  name?: Id
}

/** A picture of the server. It fills the box that its style gives it, which is grey until it has come. */
export function Photo({ uri, name, style, ...image }: PhotoProps) {
  const address = addressOf(uri)
  if (address || !name) return <Image {...image} uri={address} style={[styles.ground, style]} />
  const { height } = StyleSheet.flatten(style)
  return (
    <View style={[styles.ground, styles.nameless, style as ViewStyle]}>
      <Text aria-hidden style={[styles.letter, { fontSize: Number(height) * 0.42 }]}>
        {[...String(name)][0]}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: color.inputBackground },
  nameless: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#E8FAFC' },
  letter: { color: color.textBlockColor, fontWeight: '700' },
})

// A record may lack its picture, or hold something else in its place.
function addressOf(picture: unknown) {
  if (!picture || typeof picture !== 'string') return undefined
  return /^\/(?!\/)/.test(picture) ? AppConfig.rootImg + picture : picture
}
