import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { NavigationService } from '../../router/NavigationService'
import { CommonStyles } from '../../styles'
import { PointsEntryModule, SearchModule } from '../../utils/numberings'
import { RewardsEntrance } from '../buttons/RewardsEntrance'
import { LocationHeader } from './LocationHeader'

interface Props {
  line: keyof typeof SearchModule & keyof typeof PointsEntryModule
  /** Of a home that can show its rows in two ways. */
  changeLayout?: ComponentProps<typeof LocationHeader>['handleChangeLayout']
  children: ReactNode
}

/** The home of a line, under the way to its search. Whoever looks around there is rewarded. */
export const LineHome = ({ line, changeLayout, children }: Props) => (
  <View style={CommonStyles.container}>
    <LocationHeader
      messageShow
      messageType={1}
      showLayout={!!changeLayout}
      handleChangeLayout={changeLayout}
      jumpSearchPage={() => NavigationService.navigate('SmSearch', { fromPage: SearchModule[line] })}
    />
    <View style={styles.page}>
      {children}
      <RewardsEntrance module_type={PointsEntryModule[line]} />
    </View>
  </View>
)

const styles = StyleSheet.create({ page: { flex: 1 } })
