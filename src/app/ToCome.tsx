import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '../components/basics/Text'
import { CommonStyles, look } from '../styles'
import { SH, SW } from '../utils/ScreenUtils'

/** Stands in for a screen that isn't built yet, so that what leads there can be tried out. */
export const ToCome = ({ route }: { route: { name: string; params?: object } }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Text style={look.title}>{route.name}</Text>
    <Text style={[CommonStyles.fourTeenTextTextH, styles.line]}>页面建设中</Text>
    {Object.entries(route.params ?? {}).map(([name, value]) => (
      <Text key={name} style={[look.secondary, styles.line]}>
        {name}: {typeof value === 'function' ? 'ƒ' : JSON.stringify(value)}
      </Text>
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(60), paddingVertical: SH(200) },
  line: { marginTop: SH(20), lineHeight: SH(40) },
})
