/*
 * Draws the price, the name, the sales and the address at the head of a service's page.
 * ActivityStrip is given the service in any case, while the plain price row appears just for a
 * service without an activity, so that the price is not told twice. Sharing and the turn of an
 * activity are reported to the page, which holds the record; opening the map is done here.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { SignButton, SmallButton } from '@/components/buttons/small'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { Icon } from '@/components/media/Picture'
import { ActivityStrip, Prices } from '@/components/purchase/prices'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { GoodsActivity } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import type { ServiceRecord } from '../ServiceRecord'

interface Props {
  service: Partial<ServiceRecord>
  /** Its activity has begun or ended, and with it another price. */
  endTimeAction(): void
  onShare(): void
}

/** What a service costs, what it is called and where it comes from. */
export function ServicePriceHeader({ service, endTimeAction, onShare }: Props) {
  // The address decides whether the map row is shown, so coordinates can be missing when it is
  // pressed, and the defaults keep them from being undefined as route parameters. Defaults replace
  // undefined only; a null would go through unchanged.
  const { shop_lng: lng = '', shop_lat: lat = '', shop_address: address } = service
  return (
    <View>
      <ActivityStrip offer={service} endTimeAction={endTimeAction} />
      <View style={styles.words}>
        {int(service.activity_type) === GoodsActivity.none && (
          <Prices price={service.goods_price} struck={service.market_price} />
        )}
        <View style={styles.head}>
          <Cut lines={2} style={[look.heading, styles.name]}>
            {service.service_name}
          </Cut>
          <SignButton title="分享" picture="/moxBenefits/share.png" onPress={onShare} />
        </View>
        <Line>
          <Cut>{service.goods_label}</Cut>
          <Gap />
          <Text style={[look.hint, styles.whole]}>成交量：{service.deal_num}</Text>
        </Line>
        {!!address && (
          <Line>
            <SmallButton
              style={styles.address}
              onPress={() => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address })}
            >
              <Icon picture="/ReachHome/Service/addressIcon.png" width={28} />
              <Cut style={look.hint}>{address}</Cut>
            </SmallButton>
            <Text style={[look.hint, styles.whole]}>{service.distance}</Text>
          </Line>
        )}
      </View>
    </View>
  )
}

/**
 * The name takes the room that the share button leaves. Sales and distance do not shrink, so a
 * long label or address is cut and the figures stay readable.
 */
const styles = StyleSheet.create({
  words: { gap: SW(14), paddingHorizontal: SW(30), paddingVertical: SW(24) },
  head: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  name: { flex: 1, lineHeight: ST(46) },
  address: { flex: 1 },
  whole: { flexShrink: 0 },
})
