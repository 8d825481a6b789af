export { createNativeStackNavigator as createStack } from '@react-navigation/native-stack'
export { NavigationContainer as StackContainer } from '@react-navigation/native'
