import type { ComponentProps, ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Paragraph } from '../basics/Placeholders'
import { card } from '../cards/listing'
import { PagedList } from './PagedList'
import { RowOrAdvert } from './RowOrAdvert'
import { SwipeDeleteRow } from './SwipeDeleteRow'

type Swipe = ComponentProps<typeof SwipeDeleteRow>

interface Props<Row> extends Omit<ComponentProps<typeof PagedList<Row>>, 'renderList'> {
  draw(row: Row): ReactNode
  /** What can be done with it, in the last row of its card. */
  drawButtons?(row: Row): ReactNode
  /** With what `useSwipes` gives, a swipe uncovers what takes the row out. */
  swipeOf?(row: Row): Swipe
  /** What a card holds while its row loads. */
  skeleton?: ReactElement
  /** Stays below the list. */
  children?: ReactNode
}

/** A list whose rows each have a card, with the buttons for what is the user's own. Adverts may stand between them. */
export const CardList = <Row,>({ draw, drawButtons, swipeOf, skeleton, children, ...list }: Props<Row>) => (
  <View style={CommonStyles.greyContainer}>
    <PagedList
      {...list}
      contentContainerStyle={styles.list}
      skeleton={<Card buttons={drawButtons && <></>}>{skeleton ?? <Paragraph widths={[60, 30]} />}</Card>}
      renderList={({ item }) => (
        <RowOrAdvert row={item as object} style={styles.advert}>
          <Card buttons={drawButtons?.(item)} swipe={swipeOf?.(item)}>
            {draw(item)}
          </Card>
        </RowOrAdvert>
      )}
    />
    {children && <View style={styles.foot}>{children}</View>}
  </View>
)

function Card({ buttons, swipe, children }: { buttons?: ReactNode; swipe?: Swipe; children: ReactNode }) {
  const content = (
    <View style={[card.column, !!buttons && styles.withButtons, !swipe && styles.card]}>
      {children}
      {buttons && <View style={styles.buttons}>{buttons}</View>}
    </View>
  )
  if (!swipe) return content
  return (
    <View style={[styles.card, styles.clipped]}>
      <SwipeDeleteRow btnType={1} rightBtnWidth={200} paddingLeftLength={-10} {...swipe}>
        {content}
      </SwipeDeleteRow>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { paddingBottom: SH(20) },
  card: { marginTop: SW(20), marginHorizontal: SW(30), borderRadius: SW(16) },
  clipped: { overflow: 'hidden' },
  advert: { marginTop: SW(20) },
  withButtons: { paddingBottom: 0 },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: SW(32),
    height: SH(88),
    marginTop: SW(6),
    borderTopWidth: SW(1),
    borderColor: CommonStyles.borderLine_1px.borderBottomColor,
  },
  foot: { alignItems: 'center', paddingVertical: SH(20), backgroundColor: color.white },
})
