import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { backKey } from '../platform/backKey'
import { overlays, type AlertButton } from '../platform/overlays'
import { color, CommonStyles, size } from '../styles'
import { SH, ST, SW } from '../utils/ScreenUtils'

interface Alert {
  title: string
  message: string
  buttons: AlertButton[]
}

/** Draws the alerts, one after the other. Only its buttons close one. */
export function AlertHost() {
  const [alerts, setAlerts] = useState<Alert[]>([])

  useEffect(() => {
    overlays.alert = (title, message, buttons) => setAlerts((open) => [...open, { title, message, buttons }])
  }, [])

  const isOpen = alerts.length > 0
  useEffect(() => (isOpen ? backKey.onPress(() => true) : undefined), [isOpen])

  if (!isOpen) return null
  const [{ title, message, buttons }] = alerts
  const press = (button: AlertButton) => {
    setAlerts((open) => open.slice(1))
    button.onPress?.()
  }
  return (
    <View style={styles.mask}>
      <View style={styles.box} role="alertdialog" aria-label={title}>
        <Text style={[CommonStyles.sixteenTextWeightFont, styles.centred]}>{title}</Text>
        <Text style={[CommonStyles.fourTeenTextTextH, styles.centred, styles.message]}>{message}</Text>
        <View style={styles.buttons}>
          {buttons.map((button, i) => (
            <Pressable
              key={button.text}
              role="button"
              style={[styles.button, i === buttons.length - 1 && styles.main]}
              onPress={() => press(button)}
            >
              <Text style={[styles.label, i === buttons.length - 1 && styles.mainLabel]}>{button.text}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: { width: SW(552), padding: SW(40), borderRadius: SW(16), backgroundColor: color.white },
  centred: { textAlign: 'center' },
  message: { marginTop: SH(24), lineHeight: SH(42) },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: SW(24), marginTop: SH(50) },
  button: {
    flex: 1,
    maxWidth: SW(260),
    height: SH(64),
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(32),
  },
  main: { backgroundColor: color.themeColor },
  label: { fontSize: ST(30), fontWeight: size.sevenWeight, color: color.themeColor, textAlign: 'center' },
  mainLabel: { color: color.white },
})
