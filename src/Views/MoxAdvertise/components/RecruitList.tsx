import type { ComponentProps, ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Paragraph } from '@/components/basics/Placeholders'
import { card } from '@/components/cards/listing'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { SH, SW } from '@/utils/ScreenUtils'

// With the cards' own padding these are the page's margins. Below, the bar's raised button stands over the list.
const styles = StyleSheet.create({ list: { paddingHorizontal: SW(6), paddingBottom: SH(43) } })

const skeleton = (
  <View style={card.column}>
    <Paragraph widths={[100, 100, 30]} />
  </View>
)

/** For the `PagedList` of a list without adverts. A slow phone draws four rows at once without a stutter, not ten. */
export const recruitRows = { skeleton, contentContainerStyle: styles.list, maxToRenderPerBatch: 4 }

interface Props<Row> extends Omit<ComponentProps<typeof PagedList<OrAdvert<Row>>>, 'renderList'> {
  draw(row: OrAdvert<Row>): ReactElement
}

/** A list of jobs, talents or companies, with adverts between them. */
export const RecruitList = <Row,>({ draw, ...list }: Props<Row>) => (
  <PagedList {...recruitRows} {...list} renderList={({ item }) => <RowOrAdvert row={item}>{draw(item)}</RowOrAdvert>} />
)
