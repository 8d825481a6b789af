import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Page } from '../basics/Page'
import { Paragraph } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { GuardedButton } from '../buttons/GuardedButton'
import { FormRow } from '../forms/FormRow'
import { RowButton } from '../forms/RowButton'
import { TextAreaField } from '../forms/TextAreaField'
import { TextField } from '../forms/TextField'
import { Icon } from '../media/Picture'
import { RegionPicker, type Region } from '../pickers/RegionPicker'
import type { useEditForm } from '../../hooks/useEditForm'
import { color, look } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'

type Fields = Record<'linkman' | 'phone' | 'regionText' | 'detail', string>

interface Props {
  editing: Pick<ReturnType<typeof useEditForm<Fields, never, never>>, 'form' | 'typed' | 'submit' | 'state' | 'retry'>
  regionTitle: string
  phoneKeys?: 'numeric'
  onRegion(region: Region): void
  /** Further rows, above the button. */
  children?: ReactNode
}

export const regionTextOf = (place: Partial<Region>) =>
  [place.province_name, place.city_name, place.region_name, place.street_name].join('')

/** The form for who gets a delivery, and where. */
export function AddressPage({ editing, regionTitle, phoneKeys, onRegion, children }: Props) {
  const { form, typed } = editing
  const [isPicking, setIsPicking] = useState(false)
  return (
    <>
      <Page {...editing} skeleton={<Paragraph widths={[60, 80, 100]} />} style={styles.page}>
        <FormRow title="姓名：">
          <TextField placeholder="请填写姓名" {...typed('linkman')} />
        </FormRow>
        <FormRow title="电话：">
          <TextField placeholder="请填写电话" keyboardType={phoneKeys} {...typed('phone')} />
        </FormRow>
        <FormRow
          title={regionTitle}
          right={<Icon picture="/moxBenefits/enterprise/gayIcon.png" width={16} height={26} />}
        >
          <RowButton style={styles.region} onPress={() => setIsPicking(true)}>
            <Text style={[look.body, !form.regionText && styles.unchosen]}>{form.regionText || '请选择省市县区'}</Text>
          </RowButton>
        </FormRow>
        <Text style={[look.body, styles.label]}>详细地址：</Text>
        <View style={styles.detail}>
          <TextAreaField title="请输入详细地址" {...typed('detail')} />
        </View>
        {children}
        <View style={styles.save}>
          <GuardedButton title="保存" uploadTo={editing.submit} />
        </View>
      </Page>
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

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  region: { flex: 1 },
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
