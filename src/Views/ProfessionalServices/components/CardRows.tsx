import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { card } from '@/components/cards/listing'
import { openProService } from '@/components/cards/openProService'
import { ServiceItemCard, type ProServiceItem } from '@/components/cards/ServiceItemCard'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import { CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { ExpertCard, type ExpertItem } from './ExpertCard'

type List<Row> = Omit<ComponentProps<typeof PagedList<Row>>, 'renderList'>

interface Cards<Row> extends List<Row> {
  draw(row: Row): ReactNode
  /** The width of a row's picture, in design units. */
  picture: number
}

/** A list whose rows each have a card, with adverts between them. */
const CardRows = <Row,>({ draw, picture, ...list }: Cards<Row>) => (
  <View style={CommonStyles.greyContainer}>
    <PagedList
      {...list}
      contentContainerStyle={styles.list}
      skeleton={
        <View style={[card.row, styles.row, styles.card]}>
          <ImgContent width={picture} height={picture} radius={12} />
          <View style={card.beside}>
            <Paragraph widths={[70, 40]} />
          </View>
        </View>
      }
      renderList={({ item }) => (
        <RowOrAdvert row={item as object} style={styles.row}>
          <View style={[styles.row, styles.card]}>{draw(item)}</View>
        </RowOrAdvert>
      )}
    />
  </View>
)

interface Services<Row> extends List<Row> {
  /** The `ProServiceType` of all; else each row tells its own. */
  kind?: Id
  open?(service: Row): void
}

export const ServiceRows = <Row extends ProServiceItem>({ kind, open = openProService, ...list }: Services<Row>) => (
  <CardRows
    {...list}
    picture={192}
    draw={(row) => {
      const service = { ...row, service_type: kind ?? row.service_type }
      return <ServiceItemCard content={service} space={false} handleClick={() => open(service)} />
    }}
  />
)

export const ExpertRows = <Row extends ExpertItem>({ open, ...list }: List<Row> & { open(expert: Row): void }) => (
  <CardRows
    {...list}
    picture={120}
    draw={(expert) => <ExpertCard content={expert} findDetails={() => open(expert)} />}
  />
)

const styles = StyleSheet.create({
  list: { paddingBottom: SW(20) },
  row: { marginTop: SW(20), marginHorizontal: SW(30) },
  card: { borderRadius: SW(16), overflow: 'hidden' },
})
