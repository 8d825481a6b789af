import { useRef, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Icon } from '../media/Picture'
import { SearchInput, type SearchField } from './SearchInput'
import { Text } from '../basics/Text'

interface Props {
  searchTo(text: string): void
  onFocus?(): void
  onBlur?(): void
  /** Leaves out the white ground, too. */
  removeShadow?: boolean
  /** After the button. */
  beside?: ReactNode
  /** Under the field. */
  children?: ReactNode
}

/** The search strip at the top of a list. */
export function SearchBar({ searchTo, onFocus, onBlur, removeShadow, beside, children }: Props) {
  const field = useRef<SearchField>(null)
  const text = useRef('')
  const isReady = useRef(true)

  const search = () => {
    field.current?.input?.blur()
    if (isReady.current) {
      isReady.current = false
      searchTo(text.current)
    }
    setTimeout(() => (isReady.current = true), 2000)
  }

  return (
    <View style={[searchStyles.strip, !removeShadow && searchStyles.raised, !!children && searchStyles.aboveMore]}>
      <View style={searchStyles.row}>
        <SearchBox>
          <SearchInput ref={field} getText={(typed) => (text.current = typed)} onFocus={onFocus} onBlur={onBlur} />
        </SearchBox>
        <SearchButton onPress={search} />
        {beside}
      </View>
      {children}
    </View>
  )
}

/** The grey box around a search field. */
export const SearchBox = ({ children }: { children: ReactNode }) => (
  <View style={[CommonStyles.searchBox, searchStyles.box]}>
    <Icon picture="/home/search.png" width={32} style={CommonStyles.searchImg} />
    {children}
  </View>
)

export const SearchButton = ({ onPress }: { onPress(): void }) => (
  <Pressable
    role="button"
    hitSlop={SH(20)}
    style={({ pressed }) => [searchStyles.button, pressed && searchStyles.pressed]}
    onPress={() => onPress()}
  >
    <Text style={[CommonStyles.fourTeenTextTextThree, searchStyles.label]}>{t('search')}</Text>
  </Pressable>
)

export const searchStyles = StyleSheet.create({
  strip: { paddingVertical: SH(20), paddingHorizontal: SW(30) },
  raised: {
    zIndex: 1,
    backgroundColor: color.white,
    shadowColor: color.black,
    shadowOffset: { width: 0, height: SW(4) },
    shadowOpacity: 0.06,
    shadowRadius: SW(12),
    elevation: 2,
  },
  aboveMore: { gap: SH(10), paddingBottom: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { flex: 1, minWidth: 0 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SW(114),
    height: SH(60),
    marginLeft: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.themeColor,
  },
  pressed: { opacity: 0.7 },
  label: { fontWeight: '700' },
})
