import { useRef } from 'react'
import { View } from 'react-native'
import { SearchBox, searchStyles } from '@/components/bars/SearchBar'
import { SearchInput } from '@/components/bars/SearchInput'

/** A search strip without a button: it searches when the field is left, even if nothing was typed. */
export function ListSearchBar({ onSubmitEditingHandle }: { onSubmitEditingHandle(text: string): void }) {
  const text = useRef('')
  return (
    <View style={[searchStyles.strip, searchStyles.row]}>
      <SearchBox>
        <SearchInput
          maxLength={20}
          returnKeyType="search"
          getText={(typed) => (text.current = typed)}
          // Later, since a press on a row leaves the field too: the row must still be there to take it.
          onBlur={() => setTimeout(() => onSubmitEditingHandle(text.current))}
        />
      </SearchBox>
    </View>
  )
}
