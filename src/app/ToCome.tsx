import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { BackHeader } from '../components/bars/PageHeader'
import { EmptyView } from '../components/basics/EmptyView'
import { Text } from '../components/basics/Text'
import { Pressable } from '../platform/Pressable'
import type { RouteName } from '../router/routes'
import { look } from '../styles'
import { lineOf, SH, SW } from '../utils/ScreenUtils'
import { RouterTest } from './routes'

/** Stands in for a screen that isn't built yet. A press on it tells the route and its parameters. */
export function ToCome({ route }: { route: { name: string; params?: object } }) {
  const [isTold, setIsTold] = useState(false)
  const hasTitleBar = RouterTest[route.name as RouteName].navigationOptions.navTitle !== undefined
  const params = Object.entries(route.params ?? {}).map(
    ([name, value]) => `${name}: ${typeof value === 'function' ? 'ƒ' : JSON.stringify(value)}`,
  )
  return (
    <>
      {!hasTitleBar && <BackHeader navTitle="敬请期待" showLeftBtn />}
      <ScrollView contentContainerStyle={styles.page}>
        <Pressable role="button" aria-expanded={isTold} onPress={() => setIsTold(!isTold)}>
          <EmptyView notFoundType={3} />
        </Pressable>
        {isTold && (
          <Text selectable testID="route" style={[look.hint, styles.route]}>
            {[route.name, ...params].join('\n')}
          </Text>
        )}
      </ScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: SW(60), paddingVertical: SH(160) },
  route: { maxWidth: '100%', marginTop: SH(40), lineHeight: lineOf(SH(40)) },
})
