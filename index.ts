import 'expo-modules-core' // at once: other modules run when first used, and some count on what this one sets up
import '@/platform/lateStyles' // before any module that has styles
import { registerRootComponent } from 'expo'
import { lazy } from 'react'
import { AppRegistry } from 'react-native'
import { isFrame } from '@/app/ahead' // begins to read the storage
import Start from '@/app/Start'

AppRegistry.registerComponent('ovaniApp', () => Start) // the name by which a phone's host project may start the app

if (!isFrame) {
  // The gallery is left out of every other bundle. It is fetched once it is drawn: only by then can scripts be loaded.
  registerRootComponent(process.env.EXPO_PUBLIC_GALLERY ? lazy(() => import('./gallery')) : Start)
}
