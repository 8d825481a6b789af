import { useState } from 'react'
import type { TextInputProps } from 'react-native'
import type { MapPlace } from '@/api/client/MapWebServiceApi'
import { NavigationService } from '@/router/NavigationService'
import { PictureButton } from '../buttons/PictureButton'
import { PickRow } from '../forms/PickRow'
import { RowLink } from '../forms/RowButton'
import { TextRow } from '../forms/TextRow'
import { RegionPicker, type Region } from './RegionPicker'

interface PlaceProps {
  title: string
  /** What is chosen, as a text. */
  place: string
}

const UNCHOSEN = '请选择省市县区'

/** Asks by province, city, region and street: what opens the picker, and the picker to be drawn beside it. */
function useRegionPicker(onRegion: (region: Region) => void, isAll = 2) {
  const [isPicking, setIsPicking] = useState<boolean>()
  const picker = (
    <RegionPicker
      isAll={isAll}
      modalVisible={!!isPicking}
      closePicker={() => setIsPicking(false)}
      handleSure={(region) => {
        onRegion(region)
        setIsPicking(false)
      }}
    />
  )
  return { picker, hasOpened: isPicking !== undefined, open: () => setIsPicking(true) }
}

interface RegionProps extends PlaceProps {
  /** Until something is chosen. */
  placeholder?: string
  onRegion(region: Region): void
}

export function RegionRow({ title, place, placeholder = UNCHOSEN, onRegion }: RegionProps) {
  const { picker, open } = useRegionPicker(onRegion)
  return (
    <>
      <PickRow title={title} value={place} placeholder={placeholder} onPress={open} />
      {picker}
    </>
  )
}

interface LinkProps extends Pick<RegionProps, 'onRegion'> {
  title?: string
  /** As the picker takes it. */
  isAll?: number
}

/** The same at the end of a row that shows more than the region. There may be many, so each asks once it is opened. */
export function RegionLink({ title = '选择位置', onRegion, isAll }: LinkProps) {
  const { picker, hasOpened, open } = useRegionPicker(onRegion, isAll)
  return (
    <>
      <RowLink onPress={open}>{title}</RowLink>
      {hasOpened && picker}
    </>
  )
}

type MapAddress = Record<'province_name' | 'city_name' | 'region_name' | 'street_name' | 'detail', string>

/** Asks the map. The place's name becomes the detail, and no street is left of the former place. */
export function MapRow({ title, place, onPlace }: PlaceProps & { onPlace(address: MapAddress): void }) {
  const returnData = ({ pname, cityname, adname, name }: MapPlace) =>
    onPlace({ province_name: pname, city_name: cityname, region_name: adname, street_name: '', detail: name })
  return (
    <PickRow
      title={title}
      value={place}
      placeholder={UNCHOSEN}
      onPress={() => NavigationService.navigate('SelectAddressByMap', { returnData })}
    />
  )
}

/** An address that is typed, or taken from the map by the arrow beside it. */
export const AddressTextRow = ({
  onPlace,
  ...row
}: TextInputProps & { title: string; onPlace(address: string, place: MapPlace): void }) => (
  <TextRow
    {...row}
    right={
      <PictureButton
        label="在地图上选择"
        picture="/MoxAdvertise/user/morIcon.png"
        width={16}
        height={26}
        onPress={() =>
          NavigationService.navigate('SelectAddressByMap', {
            returnData: (place) => onPlace(place.address, place),
          })
        }
      />
    }
  />
)
