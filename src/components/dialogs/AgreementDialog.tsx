import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Photo } from '../media/Picture'
import { DialogFrame, type DialogProps } from './DialogFrame'
import { Text } from '../basics/Text'

/** Asks the user to agree to a document. */
export const AgreementDialog = (dialog: DialogProps) => <DialogFrame {...dialog} skin={skin} />

const styles = StyleSheet.create({
  top: { width: '100%', height: SW(178), backgroundColor: 'transparent' },
  inside: { padding: SW(30), paddingBottom: SW(20) },
  button: { width: SW(200), height: SH(70), justifyContent: 'center', borderRadius: SH(35), overflow: 'hidden' },
  label: { fontWeight: '700', textAlign: 'center' },
})

const skin = {
  top: <Photo uri="/home/News/yinsibg.png" style={styles.top} />,
  inside: styles.inside,
  cancel: (text: string) => (
    <View style={[styles.button, { backgroundColor: color.inputBackground }]}>
      <Text style={[CommonStyles.fourTeenTextTextH, styles.label]}>{text}</Text>
    </View>
  ),
  sure: (text: string) => (
    <LinearGradient
      colors={['#FF9A55', color.orange]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.button}
    >
      <Text style={[CommonStyles.fourTeenTextTextThree, styles.label]}>{text}</Text>
    </LinearGradient>
  ),
}
