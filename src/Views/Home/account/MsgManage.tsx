/*
 * Keeps the switch for personalised push on the device, and on Android also leads to the
 * notification settings.
 */
import { useEffect, useState } from 'react'
import { Page } from '@/components/basics/Page'
import { Toggle } from '@/components/forms/Toggle'
import { SettingRow } from '@/components/lists/SettingRow'
import { push } from '@/platform/push'
import { system } from '@/platform/system'
import { Storage } from '@/utils/Storage'

export default function MsgManage() {
  // Undefined until the storage has answered; the toggle is held back so long, or it could show a
  // wrong position first.
  const [value, setValue] = useState<boolean>()
  useEffect(() => {
    // Just '1' means on. A load that fails counts as on too.
    void Storage.load('MsgManage').then(
      (stored) => setValue(stored === '1'),
      () => setValue(true),
    )
  }, [])

  function onChange(isOn: boolean) {
    setValue(isOn)
    Storage.save('MsgManage', isOn ? '1' : '0')?.catch(console.warn)
  }

  return (
    <Page>
      <SettingRow title="个性化推送">
        {value !== undefined && <Toggle label="个性化推送" value={value} onChange={onChange} />}
      </SettingRow>
      {system === 'android' && <SettingRow title="通知管理" onPress={() => push.openNotificationSettings()} />}
    </Page>
  )
}
