import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HtmlView } from '@/platform/HtmlView'
import { links } from '@/platform/links'
import { AfterPaint } from '../../basics/AfterPaint'
import { SW } from '@/utils/ScreenUtils'
import { richTextPage, toldBy } from './page'

interface Props {
  /** HTML from the server. */
  richText?: string | null
  /** Set: exactly as high as the text, as below a heading. Otherwise with some room around, as a page of its own. */
  isHeight?: unknown
  /** The view has got the height of its text; again for each picture that comes late. */
  htmlHasReady?(): void
}

/**
 * Shows a text of the server, as high as it is, so that the screen scrolls it with all else. It is a page of its own,
 * which takes as long to make as the rest of a detail.
 */
export const RichTextView = (props: Props) => (
  <AfterPaint>
    <RichText {...props} />
  </AfterPaint>
)

function RichText({ richText, isHeight, htmlHasReady }: Props) {
  const [measured, setMeasured] = useState<{ height: number }>()
  const page = useMemo(() => richTextPage(typeof richText === 'string' ? richText : ''), [richText])

  const ready = useEffectEvent(() => htmlHasReady?.())
  useEffect(() => {
    if (measured) ready()
  }, [measured])

  const hear = (text: string) => {
    const { height, address } = toldBy(text)
    if (height !== undefined) setMeasured({ height })
    if (address) links.open(address).catch(() => {}) // a link that leads nowhere does nothing
  }
  return (
    <View style={!isHeight && styles.page}>
      <HtmlView html={page} height={measured?.height ?? 1} onMessage={hear} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { paddingTop: SW(30), paddingBottom: 50 } })
