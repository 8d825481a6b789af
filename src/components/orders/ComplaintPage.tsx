/*
 * Puts a reason picker, the caller's own fields and a submit button on one loading page. It keeps
 * no state: the choice comes in as `picked`, goes out through `onSelect`, and the caller's
 * `submit` must gather what is sent.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonStyles, look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { Page } from '../basics/Page'
import { Paragraph } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { GuardedButton } from '../buttons/GuardedButton'
import { ReasonPicker } from '../forms/ReasonPicker'

/**
 * Joins the props of both components; those not named in the parameters go on to `Page`.
 */
interface Props extends ComponentProps<typeof Page>, ComponentProps<typeof ReasonPicker> {
  submit(): void
}

/** The form in which a customer complains about the shop of an order. What else it asks for are its children. */
export const ComplaintPage = ({ reasons, picked, onSelect, submit, children, ...loaded }: Props) => (
  <Page {...loaded} skeleton={<Paragraph widths={[50, 70, 60, 80]} />} style={CommonStyles.boxPadding}>
    <Text role="heading" style={look.heading}>
      请选择投诉理由
    </Text>
    <View style={styles.reasons}>
      <ReasonPicker reasons={reasons} picked={picked} onSelect={onSelect} />
    </View>
    {children}
    <View style={styles.send}>
      <GuardedButton title="提交" uploadTo={submit} />
    </View>
  </Page>
)

const styles = StyleSheet.create({ reasons: { marginVertical: SH(12) }, send: { marginVertical: SH(48) } })
