import { useCallback, useEffect, useState } from 'react'
import { Image, Pressable, StyleSheet, Text, View } from 'react-native'
import { CarApi } from '../api/CarApi'
import { AppConfig } from '../config/AppConfig'
import { color, CommonStyles } from '../styles'
import { SH, SW } from '../utils/ScreenUtils'
import { readLogin } from './readLogin'

/** The first page until the app has its shell: it greets the user and shows that the region's server answers. */
export function Welcome() {
  const [line, setLine] = useState('正在连接…')
  const [failed, setFailed] = useState(false)

  const load = useCallback(async () => {
    const answer = await CarApi.new_Agreement<{ title: string }>({ scene: 9 }).catch(() => null)
    setFailed(answer?.code !== 200)
    setLine(answer?.code === 200 ? answer.data.title : answer?.msg || '网络不给力，请稍后再试')
  }, [])
  useEffect(() => {
    void readLogin().then(load)
  }, [load])

  return (
    <View style={styles.page}>
      <Image source={{ uri: `${AppConfig.rootImg}/home/logo.png` }} style={styles.logo} />
      <Text style={CommonStyles.TextFourTeenFont}>Ovani服务</Text>
      <Text style={[CommonStyles.fourTeenTextTextH, styles.line]}>{line}</Text>
      {failed && (
        <Pressable role="button" style={styles.again} onPress={load}>
          <Text style={[CommonStyles.sixteenTextFontK, styles.label]}>刷新</Text>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: '50%', paddingHorizontal: SW(60), backgroundColor: color.white },
  logo: { width: SW(160), height: SW(160), marginBottom: SW(40) },
  line: { marginTop: SW(20), textAlign: 'center', lineHeight: SH(40) },
  again: {
    marginTop: SW(40),
    paddingHorizontal: SW(60),
    height: SH(72),
    justifyContent: 'center',
    borderRadius: SH(36),
    borderWidth: 1,
    borderColor: color.themeColor,
  },
  label: { fontWeight: '700' },
})
