/*
 * Shows the agreement's tick and its reading dialog. The tick's flag is kept here, while the
 * dialogs leave theirs to an Opener.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { AgreementReadDialog as Dialog } from '@/components/agreement/AgreementReadDialog'
import { AgreementTick as Tick, type ReadFlag } from '@/components/agreement/AgreementTick'
import { CommonStyles } from '@/styles'
import { Opener } from './Opener'

export function AgreementTick() {
  // The flag is a number, not a boolean, and is changed by the tick through `readFn`.
  const [is_read, setIsRead] = useState<ReadFlag>(2)
  return (
    <View style={CommonStyles.boxPadding}>
      <Tick title="入驻须知" comeType={2} is_read={is_read} readFn={setIsRead} />
    </View>
  )
}

/**
 * Titles map to the dialog's type. Agreeing leaves a word beside the button; cancelling passes
 * nothing, so an earlier word stays.
 */
export const AgreementReadDialog = () =>
  Object.entries({ 长协议: 4, 短协议: 1 }).map(([title, type]) => (
    <Opener key={type} title={title}>
      {(isOpen, close) => (
        <Dialog type={type} modalVisible={isOpen} clickAgree={() => close('已同意')} clickCancel={() => close()} />
      )}
    </Opener>
  ))
