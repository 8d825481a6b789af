import { StyleSheet } from 'react-native'
import { color, look } from '../../styles'
import { SW } from '../../utils/ScreenUtils'
import { Text } from './Text'

/** A large heading that brings its own space. */
export const SectionTitleLine = ({ title }: { title?: string }) => (
  <Text role="heading" style={[look.title, styles.line]}>
    {title}
  </Text>
)

const styles = StyleSheet.create({ line: { padding: SW(30), backgroundColor: color.white } })
