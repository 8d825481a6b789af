/** Every text of the app. */
export { Text } from '@/platform/Text'
