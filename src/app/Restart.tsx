import { useEffect } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { RoundButton } from '@/components/buttons/RoundButton'
import { splash } from '@/platform/splash'
import { color } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import icon from '../../assets/icon-front.png'

/** Stands where the app was, and offers to begin anew. */
export function Restart({ reason, onPress }: { reason: string; onPress(): void }) {
  useEffect(() => void splash.hide(), [])
  return (
    <View style={styles.page}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.reason}>{reason}</Text>
      <RoundButton
        title="重新打开"
        btnWidth={SW(320)}
        btnHeight={SH(80)}
        backColor={color.white}
        textColor={color.themeColor}
        sure={onPress}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.themeColor },
  icon: { width: 200, height: 200 },
  reason: { marginBottom: SH(40), fontSize: ST(32), fontWeight: '700', color: color.white },
})
