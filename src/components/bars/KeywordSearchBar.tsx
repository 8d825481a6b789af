import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles } from '@/styles'
import { Text } from '../basics/Text'
import { SearchBox, searchStyles } from './SearchBar'

/** It only looks like a search strip: a press anywhere on it opens the screen that searches. */
export const KeywordSearchBar = ({ searchTo }: { searchTo(): void }) => (
  <Pressable role="button" style={[searchStyles.strip, searchStyles.row, styles.bar]} onPress={() => searchTo()}>
    <SearchBox>
      <Text style={CommonStyles.fourTeenTextText}>请输入搜索内容</Text>
    </SearchBox>
    <View style={searchStyles.button}>
      <Text style={[CommonStyles.fourTeenTextTextThree, searchStyles.label]}>{t('search')}</Text>
    </View>
  </Pressable>
)

const styles = StyleSheet.create({ bar: { backgroundColor: color.white } })
