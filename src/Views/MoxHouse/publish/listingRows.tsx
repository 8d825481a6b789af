import { StyleSheet, View } from 'react-native'
import { Chip, Chips } from '@/components/forms/Chip'
import { FormPart, type PartProps } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { RetryLink } from '@/components/forms/RowButton'
import { ChoiceChip, type Choice } from '@/components/pickers/ChoiceChip'
import { AddressTextRow, RegionRow } from '@/components/pickers/PlaceRows'
import { useOptionRows, useOptions } from '@/components/pickers/useOptions'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import type { NameOf } from '@/hooks/useEditForm'
import { SH } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { askRooms, roomNumbers } from '../components/rooms'
import type { ListingChoice } from './choices'
import { UNITS, type ListingForm } from './listings'
import type { usePublishForm } from './usePublishForm'

// The rows of a listing that the kit doesn't have.

type Editing = ReturnType<typeof usePublishForm<ListingForm, object>>

const TO_LET = 1
const FOR_SALE = 2
export const isForSale = ({ deal }: ListingForm) => int(deal) === FOR_SALE

/** Whether something is to let or for sale. */
export const DealRow = ({ choice }: { choice(deal: number): { isChosen: boolean; onPress(): void } }) => (
  <FormRow title="交易类型">
    <Radios>
      <Radio label="出租" {...choice(TO_LET)} />
      <Radio label="出售" {...choice(FOR_SALE)} />
    </Radios>
  </FormRow>
)

/** The whole district, where no street is chosen. */
export const StreetRow = ({ form, change }: Editing) => (
  <RegionRow
    title="区域"
    place={form.street_name}
    placeholder="请选择"
    onRegion={({ street_id, region_id, allAddressInfo }) =>
      change({ street_id: street_id || region_id, street_name: allAddressInfo })
    }
  />
)

export const PlaceRow = ({ title, typed, change }: Editing & { title: string }) => (
  <AddressTextRow
    title={title}
    {...typed('residential_quarters')}
    onPlace={(residential_quarters, { location }) => {
      const [lng, lat] = location.split(',')
      change({ residential_quarters, lng, lat })
    }}
  />
)

export const ChoiceChips = ({ choices, named }: Editing & { choices: ListingChoice[] }) => (
  <Chips>
    {choices.map((choice) => (
      <ChoiceChip key={choice.label} {...choice} {...named(...choice.fields)} />
    ))}
  </Chips>
)

const formRooms = () => roomNumbers({ type: 2 })

/** Any of the chips asks for all three. */
export function LayoutRow({ form, change }: Editing) {
  const open = useOptions(formRooms, '户型')
  const ask = () =>
    open(async (rooms) => {
      const chosen = await askRooms('选择户型', rooms, form.layout)
      if (chosen) change({ layout: chosen.ids, layout_names: chosen.names })
    })
  return (
    <FormRow title="户型">
      <Chips>
        {UNITS.map((unit, i) => {
          const name = form.layout_names[i]
          return <Chip key={unit} role="button" label={name || unit} isChosen={!!name} onPress={ask} />
        })}
      </Chips>
    </FormRow>
  )
}

interface PicturesProps extends Editing, Omit<PartProps, 'children'> {
  name: NameOf<ListingForm, string[]>
  /** 9, unless it says otherwise. */
  most?: number
}

export const Pictures = ({ title, hint, name, most, pictures }: PicturesProps) => (
  <FormPart title={title} hint={hint}>
    <MultiImageUploader maxLength={most} numShow={!most} {...pictures(name)} />
  </FormPart>
)

interface WordsProps extends Choice {
  choice(id: Id): { isChosen: boolean; onPress(): void }
}

/** Any of the server's words that fit. */
export function Words({ label, load, idKey, nameKey, choice }: WordsProps) {
  const words = useOptionRows(load)
  if (words.state === 'ready' && !words.data.length) return null
  return (
    <FormPart title={label}>
      <RetryLink {...words} />
      <Chips>
        {words.data.map((word) => (
          <Chip key={word[idKey]} label={String(word[nameKey] ?? '')} {...choice(word[idKey])} />
        ))}
      </Chips>
    </FormPart>
  )
}

/** Only agents and agencies have homes that others may offer too. */
export const PrivacyRow = ({ choice }: Editing) => (
  <View style={styles.privacy}>
    <Radios>
      <Radio label="私有房源" {...choice('is_private', 1)} />
      <Radio label="公有房源" {...choice('is_private', 2)} />
    </Radios>
  </View>
)

const styles = StyleSheet.create({
  privacy: { flexDirection: 'row', paddingVertical: SH(24) },
})
