/*
 * Lists a button for each screen or dialog that hands something back, and puts that list where the
 * app's router expects its home, so the real screens open on top of it. A press runs the opener
 * under that title with a callback; when the callback is called, its arguments come back as a line
 * of text below the buttons.
 */
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { startImBridge } from '@/app/ImBridge'
import { LoadingOverlay } from '@/app/LoadingOverlay'
import { Router } from '@/app/Router'
import { Text } from '@/components/basics/Text'
import { proveName } from '@/components/dialogs/proveName'
import { useAction } from '@/hooks/useAction'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { chatOpeners } from './chats'

/**
 * Taken off the service, so it is called here without a `this`.
 */
const { navigate } = NavigationService

/** By a row's title: how a form opens the screen, with `answer` as its callback. */
const openers: Record<string, (answer: (...handed: unknown[]) => void) => Promise<void> | void> = {
  // A dialog rather than a screen: its result is awaited and then passed on, while the screens get
  // the callback itself as a parameter.
  proveName: async (answer) => answer(await proveName('发布信息需要实名认证可发布，现在去实名认证吗？')),
  'Certification 3': (onRefresh) => navigate('Certification', { type: 3, onRefresh }),
  'Certification without type': (onRefresh) => navigate('Certification', { onRefresh }),
  'FaceDetect 1': (onRefresh) => navigate('FaceDetect', { type: 1, onRefresh }),
  'FaceDetect 3': (onRefresh) => navigate('FaceDetect', { type: 3, onRefresh }),
  SelectAddressByMap: (returnData) => navigate('SelectAddressByMap', { returnData }),
  // The parameter's name differs from screen to screen (`onRefresh`, `returnData`, `refreshData`),
  // so a new row must use the one its screen reads.
  SelectVehicle: (refreshData) => navigate('SelectVehicle', { refreshData }),
  ...chatOpeners,
}

/** The app's own stack, with a form in place of the home. */
export const Forms = () => (
  <>
    <Router first="HomeIndex" Home={Form} />
    <LoadingOverlay />
  </>
)

/**
 * Sets only the location's hash, so it works in a browser and not on a phone.
 */
export const FormsLink = () => (
  <Pressable role="link" style={styles.row} onPress={() => (location.hash = 'Forms')}>
    <Text style={[look.body, styles.title]}>Screens that forms open</Text>
  </Pressable>
)

/** Below the rows stands a line for each call of a callback: the row's title and the arguments. */
function Form() {
  const [answers, setAnswers] = useState<string[]>([])
  const act = useAction()
  // Builds on the state before, because a callback can come long after the render that made it. A
  // call of `Certification 3` without arguments adds `Certification 3 []`. Lines are only
  // appended, so their index serves as key.
  const note = (line: string) => setAnswers((before) => [...before, line])
  // For the chats, whose messages come live.
  useEffect(startImBridge, [])
  return (
    <ScrollView>
      {Object.entries(openers).map(([title, open]) => (
        <Pressable
          key={title}
          role="button"
          style={styles.row}
          onPress={() => act(async () => open((...handed) => note(`${title} ${JSON.stringify(handed)}`)))}
        >
          <Text style={[look.body, styles.title]}>{title}</Text>
        </Pressable>
      ))}
      {answers.map((line, at) => (
        <Text key={at} testID="answer" style={[look.secondary, styles.row]}>
          {line}
        </Text>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: { ...CommonStyles.borderLine_1px, padding: SW(30) },
  title: { color: color.themeColor },
})
