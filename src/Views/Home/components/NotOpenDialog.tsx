import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'

export const NotOpenDialog = ({ isShown, close }: { isShown: boolean; close(): void }) => (
  <ConfirmDialog
    modalVisible={isShown}
    title="当前平台未开通此功能"
    hideCancelBtn
    clickSure={close}
    backAction={close}
  />
)
