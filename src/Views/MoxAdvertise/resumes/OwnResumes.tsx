/*
 * Lays out a paged list of résumés over a fixed foot. The caller's list props go through to
 * `PagedList`, while this component decides how an item is drawn: `draw` fills the card and
 * `drawButtons` its last row. The foot lies outside the list, so it doesn't scroll away and takes
 * its height from the list's room.
 */
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Paragraph } from '../../../components/basics/Placeholders'
import { card } from '../../../components/cards/listing'
import { PagedList } from '../../../components/lists/PagedList'
import { color, CommonStyles } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'

/**
 * `renderList` is left out because it is built here from `draw` and `drawButtons`. The list props
 * are spread first, so the `contentContainerStyle` and `skeleton` set here win over any that a
 * caller passes.
 */
interface Props<Resume> extends Omit<ComponentProps<typeof PagedList<Resume>>, 'renderList'> {
  draw(resume: Resume): ReactNode
  /** What can be done with it, in the last row of its card. */
  drawButtons(resume: Resume): ReactNode
  /** Stays below the list. */
  children: ReactNode
}

/** The seeker's own résumés, each in a card. */
export const OwnResumes = <Resume,>({ draw, drawButtons, children, ...list }: Props<Resume>) => (
  <View style={styles.ground}>
    <PagedList
      {...list}
      contentContainerStyle={styles.list}
      skeleton={
        <Card>
          <Paragraph widths={[60, 30]} />
        </Card>
      }
      renderList={({ item }) => <Card buttons={drawButtons(item)}>{draw(item)}</Card>}
    />
    <View style={styles.foot}>{children}</View>
  </View>
)

/**
 * The skeleton passes no `buttons`. The row is drawn even so, with its line and fixed height,
 * which keeps a placeholder's foot as high as a real card's.
 */
const Card = ({ buttons, children }: { buttons?: ReactNode; children: ReactNode }) => (
  <View style={[card.column, styles.card]}>
    {children}
    <View style={styles.buttons}>{buttons}</View>
  </View>
)

/**
 * The button row closes the card, hence no padding below it. The space between cards is each
 * card's top margin, so the first one stands off the upper edge too.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: color.inputBackground },
  list: { paddingHorizontal: SW(30), paddingBottom: SH(20) },
  card: { marginTop: SW(20), paddingBottom: 0, borderRadius: SW(16) },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(32),
    height: SH(88),
    marginTop: SW(6),
    borderTopWidth: SW(1),
    borderColor: CommonStyles.borderLine_1px.borderBottomColor,
  },
  foot: { alignItems: 'center', paddingVertical: SH(20), backgroundColor: color.white },
})
