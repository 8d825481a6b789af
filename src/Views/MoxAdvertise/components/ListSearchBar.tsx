import { useRef } from 'react'
import { View } from 'react-native'
import { SearchBox, searchStyles } from '../../../components/bars/SearchBar'
import { SearchInput } from '../../../components/bars/SearchInput'

/** A search strip without a button: the end of the typing searches, also for nothing. */
export function ListSearchBar({ onSubmitEditingHandle }: { onSubmitEditingHandle(text: string): void }) {
  const text = useRef('')
  return (
    <View style={[searchStyles.strip, searchStyles.row]}>
      <SearchBox>
        <SearchInput
          maxLength={20}
          returnKeyType="search"
          getText={(typed) => (text.current = typed)}
          // A press on a row ends it too, and needs that row until it has been heard.
          onBlur={() => setTimeout(() => onSubmitEditingHandle(text.current))}
        />
      </SearchBox>
    </View>
  )
}
