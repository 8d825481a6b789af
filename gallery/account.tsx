/*
 * Shows the environment dialog and the setting rows by themselves. The dialog is mounted only
 * while open, so its own state starts anew each time.
 */
import { useState } from 'react'
import { Toggle } from '@/components/forms/Toggle'
import { SettingRow as Row } from '@/components/lists/SettingRow'
import { ApiEnvironmentDialog as Environments } from '@/Views/Home/account/ApiEnvironmentDialog'
import { Opener } from './Opener'

export const ApiEnvironmentDialog = () => (
  <Opener>{(isOpen, close) => isOpen && <Environments clickCancel={() => close()} />}</Opener>
)

export function SettingRow() {
  // Held here because the toggle shows the value it is given.
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      <Row title="个性化推送">
        <Toggle label="个性化推送" value={isOn} onChange={setIsOn} />
      </Row>
      <Row title="检查更新" value="1.0.0" onPress={() => {}} />
    </>
  )
}
