// What the forms of a trip share.
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { MapPlace } from '@/api/client/MapWebServiceApi'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { PictureButton } from '../buttons/PictureButton'
import { FormRow } from '../forms/FormRow'
import { RowLink } from '../forms/RowButton'
import { useMoment } from './TimeRow'

/** Until something is chosen. */
export const NEEDED = <Text style={{ ...look.body, color: color.textGrayColorTwo }}>必填</Text>

/** When it begins, as 2024-05-07 09:05. */
export const DepartureRow = ({ time, onTime }: { time: string; onTime(time: string): void }) => (
  <FormRow title="出发时间：" right={<RowLink onPress={useMoment(time, onTime)}>选择时间</RowLink>}>
    {time || NEEDED}
  </FormRow>
)

export interface PlaceProps {
  children?: string
  onPlace(place: MapPlace): void
}

/** Takes a place from the map. */
export const PlaceLink = ({ children = '选择位置', onPlace }: PlaceProps) => (
  <RowLink onPress={() => NavigationService.navigate('SelectAddressByMap', { returnData: onPlace })}>
    {children}
  </RowLink>
)

interface StopProps {
  /** To those who can't see the button. */
  name: string
  remove(): void
  right: ReactNode
  children: ReactNode
}

/** A place between the two ends, with a button that takes it out again. */
export const StopRow = ({ name, remove, right, children }: StopProps) => (
  <View style={styles.stop}>
    <PictureButton label={`删除${name}`} picture="/MoxCarpool/close.png" width={28} onPress={remove} />
    <View style={styles.words}>{children}</View>
    {right}
  </View>
)

const styles = StyleSheet.create({
  stop: {
    ...CommonStyles.borderLine_1px,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(20),
    minHeight: SH(84),
    paddingVertical: SH(12),
  },
  words: { flex: 1, gap: SH(12) },
})
