/*
 * Holds the form rows that the two entry pages share: who the shop is, where it lies, what
 * customers see, and its type. They keep no copy of the form: values come from `form` or the field
 * helpers of `useEditForm`, and every edit goes back through them or `change`. Only the type row
 * loads something itself, the list of types for the form's kind of entry.
 */
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { Text } from '@/components/basics/Text'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { PhoneRow } from '@/components/forms/PhoneField'
import { PickRow } from '@/components/forms/PickRow'
import { TextField } from '@/components/forms/TextField'
import { TextPanel } from '@/components/forms/TextPanel'
import { TextRow } from '@/components/forms/TextRow'
import { Photo } from '@/components/media/Picture'
import { askOption } from '@/components/pickers/ask'
import { PlaceLink } from '@/components/pickers/TripRows'
import { useOptionRows, useOptionsOf } from '@/components/pickers/useOptions'
import { ImageUploader } from '@/components/upload/ImageUploader'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { VideoUploader } from '@/components/upload/VideoUploader'
import type { useEditForm } from '@/hooks/useEditForm'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import { placeFields, type Form, type ShopRecord } from './application'

/**
 * Derived from what the hook returns for this form, so the rows follow its signature without a
 * second declaration.
 */
type Editing = Pick<ReturnType<typeof useEditForm<Form, ShopRecord, Answer>>, 'form' | 'change'>
/**
 * The helpers tie a field to its control by name; a page can spread its whole `editing` into the
 * rows that need them.
 */
type Typing = Editing & Pick<ReturnType<typeof useEditForm<Form, ShopRecord, Answer>>, 'typed' | 'pictures' | 'videos'>

/**
 * Until there is a logo, a picture that invites one is shown in its place. An uploaded logo only
 * enters the form here and goes out when the form is saved.
 */
export const WhoRows = ({ form, change, typed }: Typing) => (
  <>
    <FormRow title="店铺logo：">
      <View>
        <Photo uri={form.logo || '/LocalECommerce/user/addLoGo.png'} style={styles.logo} />
        <ImageUploader label="店铺logo" cropping={false} imageAdd={(logo) => change({ logo })} />
      </View>
    </FormRow>
    <TextRow title="店铺名称：" placeholder="必填" {...typed('name')} />
    <PhoneRow title="联系电话：" placeholder="必填" {...typed('phone')} />
  </>
)

/**
 * `placeFields` turns the chosen place into form fields, which change together, so name and
 * position can't come from different places. The line with the names waits for `region_name`.
 * `street` is up to the page: the home service form passes its `street_name`, the other passes
 * none. The detailed address stays a field to type in.
 */
export const PlaceRow = ({
  form,
  change,
  typed,
  placeholder,
  street,
}: Typing & { placeholder: string; street?: string }) => (
  <FormRow title="店铺位置：" right={<PlaceLink onPlace={(place) => change(placeFields(place))} />}>
    <View style={styles.place}>
      {!!form.region_name && (
        <Text style={look.body}>
          {form.province_name}
          {form.city_name}
          {form.region_name}
          {street}
        </Text>
      )}
      <TextField placeholder={placeholder} {...typed('address_detail')} />
    </View>
  </FormRow>
)

/** What customers read and see of it. */
export const AboutParts = ({ typed, pictures, videos }: Typing) => (
  <>
    <TextPanel title="店铺介绍" placeholder="输入内容..." {...typed('desc')} />
    <FormPart title="店铺环境">
      <MultiImageUploader maxLength={6} numShow cropping={false} {...pictures('images')} />
    </FormPart>
    <FormPart title="视频">
      <VideoUploader maxLength={1} {...videos('video')} />
    </FormPart>
  </>
)

/**
 * The type's name comes as `classify_name` here, though the form stores it as `shop_type_name`.
 */
interface ShopType {
  shop_type: Id
  classify_name: string
}

/** Each kind of entry has types of its own. What a stored one is called only their list knows. */
export function TypeRow({ form, change }: Editing) {
  const types = useOptionRows(() => ShopClassifyApi.shopTypeList<ShopType[]>({ type: form.entry_type }))
  const choose = useOptionsOf(types, '店铺类型')
  // A stored application may hold just the type's id, so its name is looked up by that id.
  const stored = types.data.find(({ shop_type }) => isSame(shop_type, form.shop_type))
  // A name already in the form wins. With neither that nor a match, as before the list has
  // arrived, the row shows its placeholder.
  const name = form.shop_type_name || stored?.classify_name
  const ask = () =>
    choose(async (options) => {
      const names = options.map(({ classify_name }) => classify_name)
      // The answer is a position in `names`, which has the same order as `options`; that is why it
      // can index both.
      const at = await askOption('选择类型', names, name)
      // Compared with undefined because 0 is a real choice, the first entry.
      if (at !== undefined) change({ shop_type: options[at].shop_type, shop_type_name: names[at] })
    })
  // An empty list says 未设置, as there is nothing to choose. While it loads the placeholder stays
  // blank, so that this isn't claimed too early.
  const unchosen = types.data.length ? '请选择' : '未设置'
  return (
    <PickRow title="店铺类型：" value={name} placeholder={types.state === 'loading' ? '' : unchosen} onPress={ask} />
  )
}

const styles = StyleSheet.create({
  logo: { width: SW(120), height: SW(120), marginVertical: SH(12), borderRadius: SW(12) },
  place: { flex: 1, gap: SH(12), paddingVertical: SH(8) },
})
