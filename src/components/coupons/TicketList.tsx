import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { ImgContent } from '../basics/Placeholders'
import { PagedList } from '../lists/PagedList'

/** White cards as wide as a coupon, on a grey ground. */
export const TicketList = <Row,>({
  renderList,
  skeleton = <ImgContent width={690} height={194} radius={12} />,
  ...list
}: ComponentProps<typeof PagedList<Row>>) => (
  <View style={CommonStyles.greyContainer}>
    <PagedList
      {...list}
      skeleton={<View style={styles.row}>{skeleton}</View>}
      renderList={(row) => <View style={styles.row}>{renderList(row)}</View>}
    />
  </View>
)

const styles = StyleSheet.create({ row: { paddingTop: SW(24), paddingHorizontal: SW(30) } })
