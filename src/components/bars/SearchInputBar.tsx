import { useImperativeHandle, useRef, useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { PictureButton } from '../buttons/PictureButton'
import { Icon } from '../media/Picture'
import { SearchBox, SearchButton, searchStyles } from './SearchBar'
import { SearchInput, type SearchField } from './SearchInput'
import { Text } from '../basics/Text'

const LAYOUTS = {
  column: { next: 'row', label: '双列显示', icon: 'rowLay' },
  row: { next: 'column', label: '单列显示', icon: 'colLay' },
} as const
type Layout = keyof typeof LAYOUTS

export interface SearchInputBarRef {
  toFocus(): void
  setText(text: string): void
}

interface Props {
  /** A keyword that the owner puts into the field. */
  value?: string
  /** Of the module that is searched. */
  modName?: string
  /** Whether the choice of modules is open. */
  iconStatus?: boolean
  /** Offers the switch between one column and two. */
  supportRow?: boolean
  /** A press on the module's name. */
  handleClick(): void
  handleType?(): void
  handleSearch?(text: string): void
  /** "row" stands for two columns, "column" for one. */
  handleChangeLayout?(lay: Layout): void
  ref?: Ref<SearchInputBarRef>
}

/** The strip of the search that goes through all modules. */
export function SearchInputBar(props: Props) {
  const { value = '', modName, iconStatus, supportRow, handleClick, handleSearch, ref } = props
  const field = useRef<SearchField>(null)
  const [text, setText] = useState(value)
  const [given, setGiven] = useState(value)
  const [isTyping, setIsTyping] = useState(false)
  const [lay, setLay] = useState<Layout>('column')
  const { next, label, icon } = LAYOUTS[lay]

  if (given !== value) {
    setGiven(value)
    setText(value)
  }
  useImperativeHandle(
    ref,
    () => ({ toFocus: () => void setTimeout(() => field.current?.input?.focus(), 50), setText }),
    [],
  )

  const type = (typed: string) => {
    setText(typed)
    props.handleType?.()
  }
  const search = () => {
    field.current?.input?.blur()
    handleSearch?.(text)
  }
  const changeLayout = () => {
    setLay(next)
    props.handleChangeLayout?.(next)
  }

  return (
    <View style={[searchStyles.strip, searchStyles.raised, searchStyles.row]}>
      <Pressable
        role="button"
        aria-expanded={!!iconStatus}
        hitSlop={SH(20)}
        style={styles.module}
        onPress={() => handleClick()}
      >
        <Text numberOfLines={1} style={[look.body, styles.name]}>
          {modName}
        </Text>
        <Icon picture="/common/pullMore.png" width={26} height={16} style={[styles.arrow, iconStatus && styles.up]} />
      </Pressable>
      <SearchBox>
        <SearchInput
          ref={field}
          value={text}
          autoFocus
          returnKeyType="search"
          getText={type}
          onFocus={() => setIsTyping(true)}
          onBlur={() => setIsTyping(false)}
          onSubmitEditing={() => handleSearch?.(text)}
        />
      </SearchBox>
      {isTyping ? (
        <View {...keepsFocus}>
          <SearchButton onPress={search} />
        </View>
      ) : (
        supportRow && (
          <PictureButton
            label={label}
            picture={`/scondHandMarket/${icon}.png`}
            style={styles.layout}
            onPress={changeLayout}
          />
        )
      )}
    </View>
  )
}

// In the browser a press would first take the focus from the field, and with it the button away.
const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() } as object

const styles = StyleSheet.create({
  module: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, maxWidth: '40%', marginRight: SW(20) },
  name: { flexShrink: 1 },
  arrow: { marginLeft: SW(10) },
  up: { transform: [{ rotate: '180deg' }] },
  layout: { marginLeft: SW(28) },
})
