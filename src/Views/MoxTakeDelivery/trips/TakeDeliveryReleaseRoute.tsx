import { StyleSheet } from 'react-native'
import type { MapPlace } from '@/api/client/MapWebServiceApi'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { AgreementTick, type ReadFlag } from '@/components/agreement/AgreementTick'
import { FailedView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { Cut, joined } from '@/components/cards/listing'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { FormPage } from '@/components/forms/FormPage'
import { FormRow } from '@/components/forms/FormRow'
import { DepartureRow, NEEDED, PlaceLink, StopRow, type PlaceProps } from '@/components/pickers/TripRows'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { CommonStyles, look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { VehicleRows, type Vehicle } from '../components/VehicleRows'

type End = 'departure' | 'destination'
type EndFields<Name extends End> = Record<`${Name}_${'address' | 'province' | 'city' | 'region' | 'road_info'}`, string>

const endOf = <Name extends End>(end: Name, place?: MapPlace) =>
  ({
    [`${end}_address`]: place?.name ?? '',
    [`${end}_province`]: place?.pname ?? '',
    [`${end}_city`]: place?.cityname ?? '',
    [`${end}_region`]: place?.adname ?? '',
    [`${end}_road_info`]: place?.address ?? '',
  }) as EndFields<Name>

/** A place between the two ends. */
const stopOf = (place: MapPlace) => ({
  province_name: place.pname,
  city_name: place.cityname,
  region_name: place.adname,
  address_info: place.name,
})
type Stop = ReturnType<typeof stopOf>

/** A courier's next trip, on which others can have something brought along. */
export default function TakeDeliveryReleaseRoute() {
  const vehicle = useLoad(() => DeliverOrderApi.applyInfo<Vehicle>(), [])
  const editing = useEditForm({
    empty: {
      set_out_time: '',
      ...endOf('departure'),
      ...endOf('destination'),
      pass_by_address: [] as Stop[],
      is_read: 2 as ReadFlag,
    },
    rules: [[({ is_read }) => is_read === 1, '请阅读并同意免责声明！']],
    save: ({ is_read, ...route }) => orSeePosted(DeliverOrderApi.addRouteLine(route), 'RouteMmanagement'),
  })
  const { form, change } = editing

  const changeStops = (edit: (stops: Stop[]) => Stop[]) =>
    change(({ pass_by_address }) => ({ pass_by_address: edit(pass_by_address) }))

  return (
    <FormPage editing={editing} title="发布路线">
      {vehicle.state === 'failed' ? (
        <FailedView isSmall {...vehicle.page} style={styles.failed} />
      ) : (
        <>
          <VehicleRows vehicle={vehicle.data} />
          <FormRow title="车牌号：">{vehicle.data.plate_number}</FormRow>
        </>
      )}
      <DepartureRow time={form.set_out_time} onTime={(set_out_time) => change({ set_out_time })} />
      <PlaceRow title="出发地：" name={form.departure_address} onPlace={(place) => change(endOf('departure', place))} />
      <PlaceRow
        title="目的地："
        name={form.destination_address}
        onPlace={(place) => change(endOf('destination', place))}
      />
      <FormRow
        title="途经地："
        right={
          <PlaceLink onPlace={(place) => changeStops((stops) => [...stops, stopOf(place)])}>+添加途经地</PlaceLink>
        }
      />
      {form.pass_by_address.map((stop, position) => (
        <StopRow
          key={position}
          name={stop.address_info}
          remove={() => changeStops((stops) => stops.filter((_, at) => at !== position))}
          right={
            <PlaceLink
              onPlace={(place) =>
                changeStops((stops) => stops.map((one, at) => (at === position ? stopOf(place) : one)))
              }
            />
          }
        >
          <Text numberOfLines={2} style={look.body}>
            {joined('-', stop.province_name, stop.city_name, stop.region_name)} {stop.address_info}
          </Text>
        </StopRow>
      ))}
      <AgreementTick
        title="捎货免责声明及注意事项"
        type={4}
        is_read={form.is_read}
        readFn={(is_read) => change({ is_read })}
      />
    </FormPage>
  )
}

const PlaceRow = ({ title, name, onPlace }: PlaceProps & { title: string; name: string }) => (
  <FormRow title={title} right={<PlaceLink onPlace={onPlace} />}>
    {name ? <Cut style={look.body}>{name}</Cut> : NEEDED}
  </FormRow>
)

const styles = StyleSheet.create({ failed: { ...CommonStyles.borderLine_1px, paddingVertical: SH(40) } })
