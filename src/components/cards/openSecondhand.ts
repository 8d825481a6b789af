/*
 * Opens the detail page of second-hand goods, handing `goods_id` on as `id`.
 */
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'

export const openSecondhand = ({ goods_id }: { goods_id: Id }) =>
  NavigationService.navigate('SmGoodsDetail', { id: goods_id })
