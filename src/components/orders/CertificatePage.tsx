/*
 * Lays out the goods, the code to be redeemed and any further facts on a loading page, with a
 * closing button beneath. The caller loads everything and passes the loading state through to
 * `Page`; nothing is fetched or changed here.
 */
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useScreen } from '@/hooks/useScreen'
import { color, CommonStyles, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Page } from '../basics/Page'
import { NewsItemPlaceholder } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { GuardedButton } from '../buttons/GuardedButton'
import { CodeBlock, type WriteOffCode } from './CodeBlock'

interface Props extends ComponentProps<typeof Page> {
  /** The `OrderGoodsRow`s of what is handed out. */
  goods: ReactNode
  code: WriteOffCode
  /**
   * Counts only when there is a code: without one the heading names no state.
   */
  isUsed: boolean
  /** What closes it. */
  button?: string
  /** Below the code. */
  facts?: ReactNode
}

/** The page of one code, which the buyer shows at the counter. */
export function CertificatePage(props: Props) {
  // What is left in `loaded` belongs to `Page`. `children` is taken out of it so that it can be
  // placed below the certificate.
  const { goods, code, isUsed, button = '点击返回列表页', facts, children, ...loaded } = props
  const { close } = useScreen()
  // The button stands beside `Page`, not within it, so closing doesn't depend on what `Page` shows
  // while loading. An order without a code gets a line saying so in place of `CodeBlock`.
  return (
    <View style={CommonStyles.container}>
      <Page {...loaded} skeleton={<NewsItemPlaceholder imagePosi="left" />}>
        <View style={styles.goods}>{goods}</View>
        <View style={styles.certificate}>
          <Text role="heading" style={look.heading}>
            核销凭证{!!code.goods_code && (isUsed ? '（已使用）' : '（未使用）')}
          </Text>
          {code.goods_code ? <CodeBlock code={code} /> : <Text style={[look.hint, styles.none]}>没有可用的核销码</Text>}
          {!!facts && <View style={styles.facts}>{facts}</View>}
        </View>
        {children}
      </Page>
      <View style={CommonStyles.btnStyle}>
        <GuardedButton title={button} uploadTo={close} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  goods: { paddingHorizontal: SW(30), paddingVertical: SW(10) },
  certificate: { padding: SW(30), borderTopWidth: SW(16), borderColor: color.inputBackground },
  none: { paddingVertical: SW(24) },
  facts: {
    gap: SW(12),
    paddingTop: SW(24),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
})
