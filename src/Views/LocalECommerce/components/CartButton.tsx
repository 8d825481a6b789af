/*
 * A picture button that opens the cart page. With a `shop_id` it passes that id and `is_shop_cart:
 * 1`; without one, or with 0, it passes no parameters at all.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { PictureButton } from '@/components/buttons/PictureButton'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'

interface Props {
  /** Opens only what the cart has of this shop. */
  shop_id?: Id
  width?: number
  style?: StyleProp<ViewStyle>
}

export const CartButton = ({ shop_id, width = 80, style }: Props) => (
  <PictureButton
    label="购物车"
    picture="/LocalECommerce/Live/liveCar.png"
    width={width}
    style={style}
    onPress={() => NavigationService.navigate('LocalECommerceCar', shop_id ? { shop_id, is_shop_cart: 1 } : undefined)}
  />
)
