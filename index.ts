import 'expo-modules-core' // at once: other modules run when first used, and some count on what this one sets up
import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { showFrame } from './src/app/frame'
import Root from './src/app/Root'

AppRegistry.registerComponent('ovaniApp', () => Root) // the name by which a phone's host project may start the app

if (!showFrame()) {
  // The gallery is left out of every other bundle.
  if (process.env.EXPO_PUBLIC_GALLERY) void import('./gallery').then(({ Gallery }) => registerRootComponent(Gallery))
  else registerRootComponent(Root)
}
