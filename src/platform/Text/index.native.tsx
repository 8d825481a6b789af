import { Text as PlainText, type TextProps } from 'react-native'
import { system } from '../system'

// The empty name is Android's default typeface, in place of the one that some makers put there.
const base = system === 'android' ? { fontFamily: '' } : undefined

export const Text = ({ style, ...props }: TextProps) => <PlainText {...props} style={[base, style]} />
