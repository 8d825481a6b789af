/*
 * Shows the configured servers as radio rows and stores the address of the chosen one. The stored
 * choice is read once on mounting; a tap only marks a row, and nothing is written before the
 * confirming button.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { Icon } from '@/components/media/Picture'
import { AppConfig } from '@/config/AppConfig'
import { exitApp } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Storage } from '@/utils/Storage'

/**
 * Taken by position, so the order of `URL_LIST` matters here.
 */
const [RELEASE, TEST, PRE] = AppConfig.URL_LIST

/** Lets a tester choose the server. The app ends, and reads the choice at its next start. */
export function ApiEnvironmentDialog({
  modalVisible = true,
  clickCancel,
}: {
  modalVisible?: boolean
  clickCancel(): void
}) {
  // What is stored, undefined until it has been read. The heading shows this one, even after
  // another row is tapped.
  const [current, setCurrent] = useState<typeof RELEASE>()
  const [picked, setPicked] = useState<typeof RELEASE>()
  // A tap wins over the stored server, also if the reading ends after it.
  const chosen = picked ?? current ?? RELEASE

  useEffect(() => {
    // A failed load counts as the first server. A stored address that is neither of the first two
    // selects the third.
    void Storage.load<string>('ApiConfigURL')
      .catch(() => RELEASE.url)
      .then((stored) => setCurrent([RELEASE, TEST].find(({ url }) => url === stored) ?? PRE))
  }, [])

  function commonSelect() {
    Storage.save('ApiConfigURL', chosen.url)?.catch(console.warn)
    // The save isn't awaited; the half second gives it time before the app ends.
    setTimeout(exitApp, 500)
  }

  return (
    <ConfirmDialog
      modalVisible={modalVisible}
      customMsg
      name={`当前域名：${current === RELEASE ? '正式地址' : (current?.name ?? '')}`}
      cancleText="取消"
      sureText="确定"
      clickCancel={clickCancel}
      clickSure={commonSelect}
    >
      {AppConfig.URL_LIST.map((row) => (
        <Pressable
          key={row.id}
          role="radio"
          aria-checked={row === chosen}
          style={styles.row}
          onPress={() => setPicked(row)}
        >
          <Icon picture={row === chosen ? '/zorGroup/selected.png' : '/zorGroup/noSelect.png'} width={32} />
          <Text style={look.body}>{row.name}</Text>
        </Pressable>
      ))}
    </ConfirmDialog>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(20), height: SH(84) },
})
