import { useEffect, type ComponentProps, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { useLoad } from '@/hooks/useLoad'
import { alert } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { ModuleType, PointsEntryModule, SearchModule } from '@/utils/numberings'
import { RewardsEntrance } from '../buttons/RewardsEntrance'
import { isClosedModule, type Switches } from '../modules/ModuleHelpers'
import { LocationHeader } from './LocationHeader'

type Line = keyof typeof SearchModule & keyof typeof PointsEntryModule

interface Props {
  line: Line
  /** Of a home that can show its rows in two ways. */
  changeLayout?: ComponentProps<typeof LocationHeader>['handleChangeLayout']
  children: ReactNode
}

/** The home of a line, under the way to its search. Whoever looks around there is rewarded. */
export function LineHome({ line, changeLayout, children }: Props) {
  useClosing(line)
  return (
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
}

/** Leads out of a line that the platform has closed: by an old link one still comes here. */
function useClosing(line: Line) {
  const { data } = useLoad(() => CommonApi.appModuleSwitch<Switches>(), [], { onReturn: true })
  const isClosed = isClosedModule(ModuleType[line], data)
  useEffect(() => {
    if (isClosed) alert('温馨提示', '当前平台未开通此功能', [{ text: '返回首页', onPress: NavigationService.popToTop }])
  }, [isClosed])
}

const styles = StyleSheet.create({ page: { flex: 1 } })
