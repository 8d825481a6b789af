import { StyleSheet, View } from 'react-native'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { RowButton } from './RowButton'

/** On or off. Looks the same on every system, as the toolkit's own switch doesn't. */
export const Toggle = ({ label, value, onChange }: { label: string; value: boolean; onChange(on: boolean): void }) => (
  <RowButton
    role="switch"
    aria-label={label}
    aria-checked={value}
    hitSlop={SW(20)}
    style={[styles.track, value && styles.on]}
    onPress={() => onChange(!value)}
  >
    <View style={styles.knob} />
  </RowButton>
)

const styles = StyleSheet.create({
  track: { width: SW(92), padding: SW(4), borderRadius: SW(28), backgroundColor: '#DDDFE5' },
  on: { alignItems: 'flex-end', backgroundColor: color.themeColor },
  knob: { width: SW(46), height: SW(46), borderRadius: SW(23), backgroundColor: color.white },
})
