import { useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LoadingIndicator } from '../components/LoadingIndicator'
import { Overlay } from '../components/Overlay'
import { overlays } from '../platform/overlays'

/** Draws `$loading`. */
export function LoadingOverlay() {
  const [visible, setVisible] = useState(false)
  useLayoutEffect(() => {
    overlays.loading = setVisible
  }, [])

  if (!visible) return null
  return (
    <Overlay onBack={() => setVisible(false)}>
      <View style={styles.cover}>
        <LoadingIndicator type={1} />
      </View>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  cover: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(255, 255, 255, 0.8)' },
})
