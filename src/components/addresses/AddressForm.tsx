import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { MapPlace } from '../../api/client/MapWebServiceApi'
import type { useEditForm } from '../../hooks/useEditForm'
import { NavigationService } from '../../router/NavigationService'
import { color, look } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { isOne, type Id } from '../../utils/values'
import { Page } from '../basics/Page'
import { Paragraph } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { GuardedButton } from '../buttons/GuardedButton'
import { FormRow } from '../forms/FormRow'
import { RowButton } from '../forms/RowButton'
import { TextAreaField } from '../forms/TextAreaField'
import { TextField } from '../forms/TextField'
import { Toggle } from '../forms/Toggle'
import { Icon } from '../media/Picture'
import { RegionPicker, type Region } from '../pickers/RegionPicker'
import { IsDefault } from './UserAddress'

type Texts = Record<'linkman' | 'phone' | 'detail', string>
type Editing<Form extends object> = ReturnType<typeof useEditForm<Form, never, never>>

interface Props {
  /** Whether it is the default is asked where the form has an `is_default`. */
  editing: Pick<Editing<Texts & { is_default?: Id }>, 'form' | 'change' | 'submit' | 'state' | 'retry'> &
    Pick<Editing<Texts>, 'typed'>
  phoneKeys?: 'default' | 'numeric'
  /** Its `RegionRow`, or its `MapRow` where the line's places come from the map. */
  children: ReactNode
}

/** The form for whom to look for, and where. */
export const AddressForm = ({ editing, phoneKeys = 'numeric', children }: Props) => (
  <Page {...editing} skeleton={<Paragraph widths={[60, 80, 100]} />} style={styles.page}>
    <FormRow title="姓名：">
      <TextField placeholder="请填写姓名" {...editing.typed('linkman')} />
    </FormRow>
    <FormRow title="电话：">
      <TextField placeholder="请填写电话" keyboardType={phoneKeys} {...editing.typed('phone')} />
    </FormRow>
    {children}
    <Text style={[look.body, styles.label]}>详细地址：</Text>
    <View style={styles.detail}>
      <TextAreaField title="请输入详细地址" {...editing.typed('detail')} />
    </View>
    {editing.form.is_default !== undefined && (
      <FormRow
        title="设为默认地址："
        right={
          <Toggle
            label="设为默认地址"
            value={isOne(editing.form.is_default)}
            onChange={(on) => editing.change({ is_default: on ? IsDefault.yes : IsDefault.no })}
          />
        }
      />
    )}
    <View style={styles.save}>
      <GuardedButton title="保存" uploadTo={editing.submit} />
    </View>
  </Page>
)

interface PlaceProps {
  title: string
  place: string
  onPress(): void
}

const PlaceRow = ({ title, place, onPress }: PlaceProps) => (
  <FormRow title={title} right={<Icon picture="/moxBenefits/enterprise/gayIcon.png" width={16} height={26} />}>
    <RowButton style={styles.place} onPress={onPress}>
      <Text style={[look.body, !place && styles.unchosen]}>{place || '请选择省市县区'}</Text>
    </RowButton>
  </FormRow>
)

export function RegionRow({ onRegion, ...row }: Omit<PlaceProps, 'onPress'> & { onRegion(region: Region): void }) {
  const [isPicking, setIsPicking] = useState(false)
  return (
    <>
      <PlaceRow {...row} onPress={() => setIsPicking(true)} />
      <RegionPicker
        isAll={2}
        modalVisible={isPicking}
        closePicker={() => setIsPicking(false)}
        handleSure={(region) => {
          onRegion(region)
          setIsPicking(false)
        }}
      />
    </>
  )
}

type MapAddress = Record<'province_name' | 'city_name' | 'region_name' | 'street_name' | 'detail', string>

/** Asks the map. The place's name becomes the detail, and no street is left of the former place. */
export function MapRow({ onPlace, ...row }: Omit<PlaceProps, 'onPress'> & { onPlace(address: MapAddress): void }) {
  const returnData = ({ pname, cityname, adname, name }: MapPlace) =>
    onPlace({ province_name: pname, city_name: cityname, region_name: adname, street_name: '', detail: name })
  return <PlaceRow {...row} onPress={() => NavigationService.navigate('SelectAddressByMap', { returnData })} />
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  place: { flex: 1 },
  unchosen: { color: color.textGrayColorTwo },
  label: { marginVertical: SH(24) },
  detail: {
    height: SH(200),
    marginBottom: SH(12),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  save: { marginVertical: SH(80) },
})
