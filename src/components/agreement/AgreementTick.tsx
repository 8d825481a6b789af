import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

/** 1 read and agreed, 2 not. */
export type ReadFlag = 1 | 2

interface Props {
  title?: string
  is_read: ReadFlag
  readFn(is_read: ReadFlag): void
  /** The text opens this kind of `NoticeEntry`, where the user can agree too. */
  comeType?: number
  /** The title opens this kind of `NoticeIssue`, where nobody can agree. With neither, it ticks the box as all else does. */
  type?: number
}

const MARKS = { 1: '/zorGroup/selected.png', 2: '/zorGroup/noSelect.png' }

/** The last row of a form: "我已阅读并同意《…》". */
export function AgreementTick({ title, is_read, readFn, comeType, type }: Props) {
  const toggle = () => readFn(is_read === 1 ? 2 : 1)
  function read() {
    if (comeType) NavigationService.navigate('NoticeEntry', { comeType, is_read, readFn })
    else if (type) NavigationService.navigate('NoticeIssue', { type })
    else toggle()
  }
  const words = <Text style={look.secondary}>我已阅读并同意</Text>
  return (
    <View style={styles.row}>
      <Pressable
        role="checkbox"
        aria-label="我已阅读并同意"
        aria-checked={is_read === 1}
        style={styles.box}
        onPress={toggle}
      >
        <Icon picture={MARKS[is_read]} width={32} style={styles.mark} />
        {!comeType && words}
      </Pressable>
      <Pressable role="link" style={styles.text} onPress={read}>
        <Text style={look.secondary}>
          {comeType && words}
          <Text style={styles.title}>《{title}》</Text>
        </Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { flexDirection: 'row', alignItems: 'center', padding: SW(28), paddingRight: 0, marginLeft: -SW(28) },
  mark: { marginRight: SW(14) },
  text: { flexShrink: 1, paddingVertical: SW(28) },
  title: { color: color.themeColor, fontWeight: '700' },
})
