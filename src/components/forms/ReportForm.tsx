import { StyleSheet, View } from 'react-native'
import type { Answer } from '../../api/client/operation'
import type { Deed } from '../../hooks/useAction'
import { useEditForm } from '../../hooks/useEditForm'
import { t } from '../../i18n'
import { Pressable } from '../../platform/Pressable'
import { color, look } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import type { Id } from '../../utils/values'
import { SectionTitleLine } from '../basics/SectionTitleLine'
import { Text } from '../basics/Text'
import { GuardedButton } from '../buttons/GuardedButton'
import { CountedTextArea } from './CountedTextArea'
import { RadioMark } from './Radio'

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

const needsText = (chosen?: ReportReason) => chosen?.reason === '其他'

/** Asks for one reason and sends it. It stands in a `Page`. */
export function ReportForm({ reasons, placeholder, save, after }: Props) {
  const { form, change, typed, submit } = useEditForm({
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
      <SectionTitleLine title={t('selectReason')} />
      {reasons.map((row) => {
        const isChosen = row.reason_id === form.chosen?.reason_id
        const toggle = () => change({ chosen: isChosen ? undefined : row })
        return (
          <Pressable key={row.reason_id} role="radio" aria-checked={isChosen} style={styles.row} onPress={toggle}>
            <Text style={[look.body, styles.reason]}>{row.reason}</Text>
            <RadioMark isChosen={isChosen} />
          </Pressable>
        )
      })}
      {needsText(form.chosen) && (
        <View style={styles.panel}>
          <CountedTextArea title={placeholder} maxLength={80} {...typed('text')} />
        </View>
      )}
      <View style={styles.button}>
        <GuardedButton title={t('submit')} uploadTo={submit} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(30),
    marginHorizontal: SW(30),
    paddingVertical: SH(26),
    borderBottomWidth: 1,
    borderColor: color.borderBottomColor,
  },
  reason: { flex: 1 },
  panel: { marginTop: SH(24), marginHorizontal: SW(30) },
  button: { marginVertical: SH(60) },
})
