/*
 * Gives an order's page its frame: `BlocksPage` passes the load state on to `Page` with a skeleton
 * of cards, and `OrderHead` draws the coloured top. Neither calls the other; the owner supplies
 * the blocks and the words on the order's state as `children`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LoadState } from '@/hooks/useLoad'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { PageHeader } from '../bars/PageHeader'
import { Page } from '../basics/Page'
import { ImageContentLeft, Paragraph } from '../basics/Placeholders'
import { PageGround } from '../media/Picture'
import { OrderBlock } from './OrderBlock'

interface Props {
  /**
   * Besides being passed on, it picks the style: at `'failed'` the grey ground and its spacing are
   * dropped, in the other states they apply.
   */
  state: LoadState
  refusal?: string
  reload(): void
  isReloading?: boolean
  children: ReactNode
}

/** The grey ground on which an order's blocks scroll. */
export const BlocksPage = ({ state, refusal, reload, isReloading, children }: Props) => (
  <Page
    {...{ state, refusal, reload, isReloading }}
    skeleton={<Placeholder />}
    style={state !== 'failed' && styles.page}
  >
    {children}
  </Page>
)

/** The coloured head of an order's page; `children` tell how the order stands. */
export const OrderHead = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <PageGround picture="/LocalECommerce/order/myOrderBG.png" resizeMode="cover" />
    <PageHeader type={1} navTitle={title} showLeftBtn />
    <View style={styles.state}>{children}</View>
  </View>
)

/**
 * Imitates three blocks: places 0 and 2 are paragraphs with lines of three widths, place 1 a
 * picture with text beside it.
 */
const Placeholder = () =>
  [0, 1, 2].map((place) => (
    <OrderBlock key={place}>{place === 1 ? <ImageContentLeft /> : <Paragraph widths={[40, 90, 70]} />}</OrderBlock>
  ))

/**
 * `flexGrow` lets the grey fill the screen when the blocks are few. `minHeight` keeps the head
 * from collapsing while `children` are still empty.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SW(20), paddingVertical: SW(20), backgroundColor: color.inputBackground },
  state: { justifyContent: 'center', minHeight: SW(120), paddingBottom: SW(24) },
})
