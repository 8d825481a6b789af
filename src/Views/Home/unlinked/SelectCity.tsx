import { View } from 'react-native'
import { SearchBar } from '@/components/bars/SearchBar'
import { AddressRow } from '@/components/lists/AddressRow'
import { useAppState } from '@/store/useAppState'
import { CommonStyles } from '@/styles'

/** The place where the phone is. Nothing is searched here yet, and nobody takes a choice. */
export default function SelectCity() {
  const { street, address } = useAppState(({ EventReducer }) => EventReducer.addressInfo)
  return (
    <View style={CommonStyles.container}>
      <SearchBar searchTo={() => {}} />
      {!!address && <AddressRow addressInfo={{ name: street || address, address }} selectAddress={() => {}} />}
    </View>
  )
}
