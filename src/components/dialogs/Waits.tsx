import { use, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { giveUpWaits, useOwnWaits } from '@/hooks/present'
import { ScreenKey } from '@/router/screens'
import { LoadingMask } from '../basics/LoadingMask'
import { CoverGuard } from './CoverGuard'
import { Overlay, OverlayLayer } from './Overlay'

/** Milliseconds that nobody takes for waiting. */
const QUICK = 400

/** Draws what its screen waits for: the questions, and while there is none the mark of a deed that takes long. */
export function Waits() {
  const key = use(ScreenKey)
  const waits = useOwnWaits()
  useEffect(() => () => giveUpWaits(key), [key])

  const questions = waits.filter((wait) => 'question' in wait)
  if (questions.length)
    return questions.map(({ id, question, giveUp }) => (
      <CoverGuard key={id} close={() => giveUp?.()}>
        {question}
      </CoverGuard>
    ))
  return waits.length > 0 && <LateMark />
}

function LateMark() {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    const late = setTimeout(() => setIsShown(true), QUICK)
    return () => clearTimeout(late)
  }, [])
  return isShown && <WaitingMark onBack={() => setIsShown(false)} />
}

export const WaitingMark = ({ onBack }: { onBack(): void }) => (
  <OverlayLayer value="loading">
    <Overlay onBack={onBack}>
      <View style={styles.cover}>
        <LoadingMask type={1} />
      </View>
    </Overlay>
  </OverlayLayer>
)

const styles = StyleSheet.create({
  cover: { flex: 1, opacity: 0.8 },
})
