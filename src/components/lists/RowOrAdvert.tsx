import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { isAdvert } from '@/hooks/rows'
import { int } from '@/utils/values'
import { AdvertItem, type OrAdvert } from '../media/AdvertItem'

interface Props {
  row: OrAdvert<unknown>
  /** Of an advert. */
  style?: StyleProp<ViewStyle>
  /** What the row itself looks like. */
  children: ReactElement
}

const ROW = 2

/**
 * For a list that may have adverts between its rows; some lists don't mark the rows. What `is_ad` comes to mean besides
 * shows nothing.
 */
export function RowOrAdvert({ row, style, children }: Props) {
  if (isAdvert(row)) return <AdvertItem advertiseItem={row} style={style} />
  return int(row.is_ad ?? ROW) === ROW ? children : null
}
