import 'expo-modules-core' // at once: other modules run when first used, and some count on what this one sets up
import { registerRootComponent } from 'expo'
import { lazy } from 'react'
import { AppRegistry } from 'react-native'
import { showFrame } from './src/app/frame'
import Root from './src/app/Root'

AppRegistry.registerComponent('ovaniApp', () => Root) // the name by which a phone's host project may start the app

if (!showFrame()) {
  // The gallery is left out of every other bundle. It is fetched once it is drawn: only by then can scripts be loaded.
  registerRootComponent(process.env.EXPO_PUBLIC_GALLERY ? lazy(() => import('./gallery')) : Root)
}
