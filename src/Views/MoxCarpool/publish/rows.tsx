import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import type { ReadFlag } from '@/components/agreement/AgreementTick'
import { Text } from '@/components/basics/Text'
import { joined } from '@/components/cards/listing'
import { CountedTextArea } from '@/components/forms/CountedTextArea'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { NumberFields } from '@/components/forms/NumberFields'
import { NumberRow } from '@/components/forms/NumberRow'
import { PhoneRow } from '@/components/forms/PhoneField'
import { QuantityStepper } from '@/components/forms/QuantityStepper'
import { RowLink } from '@/components/forms/RowButton'
import { TextField } from '@/components/forms/TextField'
import { TextRow } from '@/components/forms/TextRow'
import { RegionLink } from '@/components/pickers/PlaceRows'
import { DepartureRow, PlaceLink, StopRow } from '@/components/pickers/TripRows'
import type { useEditForm, NameOf } from '@/hooks/useEditForm'
import { color, look } from '@/styles'
import { CarpoolKind } from '@/utils/numberings'
import { checkCount, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { GoodsTypeRow } from './GoodsTypeRow'

/** The driver's, as the platform has approved it. */
export interface Vehicle {
  car_classify_name?: string
  car_color?: string
  plate_number?: string
  /** Of a lorry. */
  car_size?: string
  phone?: Id
  /** In tonnes. */
  max_load?: Id
}

const NEW_STOP = { province_name: '', city_name: '', region_name: '', address_info: '' }

export const EMPTY = {
  vehicle: {} as Vehicle,
  phone: '' as Id,
  people_num: '',
  goods_classify_id: '' as Id,
  goods_classify_name: '',
  goods_long: '',
  goods_width: '',
  goods_height: '',
  /** In whole kilograms. */
  goods_weight: '0',
  max_load: '' as Id,
  start_time: '',
  departure_address: '',
  destination_address: '',
  pass_by_address: [] as (typeof NEW_STOP)[],
  remarks: '',
  is_read: 2 as ReadFlag,
}

export type RideForm = typeof EMPTY
export type RideEditing = ReturnType<typeof useEditForm<RideForm, Vehicle, Answer>>

const { seats, ride, lorry, load } = CarpoolKind
const ALL = [seats, ride, lorry, load]

interface Row {
  kinds: number[]
  /** The fields by which it goes out. */
  sends: (keyof RideForm)[]
  Row(editing: RideEditing & { type: number }): ReactNode
}

const peopleRow = (title: string, kind: number): Row => ({
  kinds: [kind],
  sends: ['people_num'],
  Row: ({ form, change }) => (
    <TextRow
      title={title}
      placeholder="必填"
      inputMode="numeric"
      value={form.people_num}
      onChangeText={(text) => change({ people_num: checkCount(text) })}
    />
  ),
})

const placeRow = (title: string, field: 'departure_address' | 'destination_address'): Row => ({
  kinds: ALL,
  sends: [field],
  Row: ({ typed, change }) => (
    <FormRow
      title={title}
      right={
        <PlaceLink onPlace={(place) => change({ [field]: joined('', place.cityname, place.adname, place.address) })} />
      }
    >
      <TextField multiline placeholder="必填" {...typed(field)} />
    </FormRow>
  ),
})

/** The form from top to bottom. What a kind doesn't show isn't sent. */
const ROWS: Row[] = [
  { kinds: [seats, lorry], sends: ['phone'], Row: VehiclePart },
  peopleRow('剩余空位：', seats),
  {
    kinds: [ride, load],
    sends: ['phone'],
    Row: ({ typed }) => <PhoneRow title="联系电话：" placeholder="必填" {...typed('phone')} />,
  },
  { kinds: [load], sends: ['goods_classify_id'], Row: GoodsTypeRow },
  {
    kinds: [load],
    sends: ['goods_long', 'goods_width', 'goods_height'],
    Row({ typed }) {
      const side = (field: NameOf<RideForm, Id>) => ({ ...typed(field), placeholder: '' })
      const sides = { '长：': side('goods_long'), '宽：': side('goods_width'), '高：': side('goods_height') }
      return (
        <FormPart title="货物尺寸(m)：">
          <NumberFields fields={sides} />
        </FormPart>
      )
    },
  },
  {
    kinds: [load],
    sends: ['goods_weight'],
    Row: ({ form, change }) => (
      <FormRow title="货物重量(kg)：">
        <QuantityStepper
          label="重量"
          least={0}
          quantity={form.goods_weight}
          onChange={(goods_weight) => change({ goods_weight })}
        />
      </FormRow>
    ),
  },
  {
    kinds: [lorry],
    sends: ['max_load'],
    Row: ({ typed }) => <NumberRow title="最大载重量( 吨 )：" placeholder="必填" {...typed('max_load')} />,
  },
  peopleRow('人数：', ride),
  {
    kinds: ALL,
    sends: ['start_time'],
    Row: ({ form, change }) => <DepartureRow time={form.start_time} onTime={(start_time) => change({ start_time })} />,
  },
  placeRow('出发地：', 'departure_address'),
  placeRow('目的地：', 'destination_address'),
  { kinds: [seats, lorry], sends: ['pass_by_address'], Row: Stops },
  {
    kinds: ALL,
    sends: ['remarks'],
    Row: ({ typed }) => (
      <FormPart title="备注：">
        <CountedTextArea title="输入备注..." maxLength={200} {...typed('remarks')} />
      </FormPart>
    ),
  },
]

export const rowsOf = (type: number) => ROWS.filter(({ kinds }) => kinds.includes(type))

/** What goes out for a post of this kind. */
export const fieldsOf = (type: number, form: RideForm) => ({
  type,
  ...Object.fromEntries(rowsOf(type).flatMap(({ sends }) => sends.map((field) => [field, form[field]]))),
})

function VehiclePart({ type, state, form: { vehicle } }: RideEditing & { type: number }) {
  const facts = [
    ['车型：', vehicle.car_classify_name],
    ['颜色：', vehicle.car_color],
    ['车牌号：', vehicle.plate_number],
    ...(type === lorry ? [['车厢尺寸(米)：', vehicle.car_size]] : []),
    ['联系电话：', vehicle.phone],
  ].filter(([, value]) => state !== 'ready' || value) // all labels stand until the vehicle has come
  return (
    <FormPart title="车辆信息：">
      <View style={styles.vehicle}>
        {facts.map(([label, value]) => (
          <Text key={label} style={look.body}>
            <Text style={styles.label}>{label}</Text>
            {value}
          </Text>
        ))}
      </View>
    </FormPart>
  )
}

function Stops({ form, change }: RideEditing) {
  const changeStops = (edit: (stops: RideForm['pass_by_address']) => RideForm['pass_by_address']) =>
    change(({ pass_by_address }) => ({ pass_by_address: edit(pass_by_address) }))
  return (
    <>
      <FormRow
        title="途经地："
        right={<RowLink onPress={() => changeStops((stops) => [...stops, NEW_STOP])}>+添加途经地</RowLink>}
      />
      {form.pass_by_address.map((stop, position) => {
        const fill = (news: Partial<typeof NEW_STOP>) =>
          changeStops((stops) => stops.map((one, at) => (at === position ? { ...one, ...news } : one)))
        return (
          <StopRow
            key={position}
            name={`途经地${position + 1}`}
            remove={() => changeStops((stops) => stops.filter((_, at) => at !== position))}
            right={
              <RegionLink
                onRegion={({ province_name, city_name, region_name }) =>
                  fill({ province_name, city_name, region_name })
                }
              />
            }
          >
            {!!stop.region_name && (
              <Text style={look.body}>{joined(' - ', stop.province_name, stop.city_name, stop.region_name)}</Text>
            )}
            <TextField
              aria-label={`途经地${position + 1}`}
              placeholder="请输入具体位置"
              value={stop.address_info}
              onChangeText={(address_info) => fill({ address_info })}
            />
          </StopRow>
        )
      })}
    </>
  )
}

const styles = StyleSheet.create({
  vehicle: { gap: SW(12), padding: SW(24), borderRadius: SW(16), backgroundColor: color.inputBackground },
  label: { color: color.textGrayColorTwo },
})
