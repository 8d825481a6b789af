import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { showFrame } from './src/app/frame'
import Root from './src/app/Root'

AppRegistry.registerComponent('ovaniApp', () => Root) // the name by which a phone's host project may start the app

if (process.env.EXPO_PUBLIC_GALLERY) {
  // Left out of every other bundle.
  if (!showFrame()) void import('./gallery').then(({ Gallery }) => registerRootComponent(Gallery))
} else if (!showFrame()) registerRootComponent(Root)
