import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import type { Deed } from '@/hooks/useAction'
import { useEditForm } from '@/hooks/useEditForm'
import { t } from '@/i18n'
import { SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { SectionTitle } from '../basics/SectionTitle'
import { GuardedButton } from '../buttons/GuardedButton'
import { needsText, ReasonChoice } from './ReasonChoice'

export interface ReportReason {
  reason_id: Id
  reason: string
}

/** Why something is reported. The text is empty unless the reason is "其他". */
export interface Grounds {
  reason_id: Id
  reason_text: string
}

interface Props {
  reasons: ReportReason[]
  /** Of the field that "其他" opens. */
  placeholder: string
  save(grounds: Grounds): ReturnType<Deed<Answer>>
  after(): void
}

/** Asks for one reason and sends it. It stands in a `Page`. */
export function ReportForm({ reasons, placeholder, save, after }: Props) {
  const { form, change, submit } = useEditForm({
    empty: { chosen: undefined as ReportReason | undefined, text: '' },
    rules: [
      [({ chosen }) => chosen, '请选择举报原因'],
      [({ chosen, text }) => !needsText(chosen) || text.trim(), '请填写其他理由'],
    ],
    save: ({ chosen, text }) => save({ reason_id: chosen!.reason_id, reason_text: needsText(chosen) ? text : '' }),
    after,
  })

  return (
    <>
      <SectionTitle leftTitle={t('selectReason')} />
      <ReasonChoice reasons={reasons} placeholder={placeholder} {...form} onChange={change} />
      <View style={styles.button}>
        <GuardedButton title={t('submit')} uploadTo={submit} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({ button: { marginVertical: SH(60) } })
