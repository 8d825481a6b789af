/*
 * Shows how the review of an errand ended, from route parameters alone and without a request. The
 * status selects a picture and a sentence. Only a refusal adds the reason and two buttons, one to
 * go back and one to publish again.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { JoinedButtons } from '@/components/buttons/JoinedButtons'
import { Icon } from '@/components/media/Picture'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { Review } from '@/utils/numberings'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

/**
 * The keys are numbers, and a Map doesn't convert when it looks one up, which is why the status
 * passes through int first. A status that is not listed here finds nothing, and the page then
 * shows neither picture nor sentence.
 */
const OUTCOMES = new Map([
  [Review.waiting, { picture: 'waitAuditInfo', text: '等待审核中,请耐心哦！' }],
  [Review.approved, { picture: 'AuditInfoSuccess', text: '恭喜您！审核已通过' }],
  [Review.refused, { picture: 'AuditInfoFail', text: '您的审核未通过' }],
])

/**
 * The button for seeing the reason fills these from the loaded order, where each of them may be
 * absent.
 */
interface Params {
  examine_status?: Id
  examine_reason?: string
  /** Of the errand. */
  type?: Id
}

/** What the platform thinks of an errand that was published. */
export default function TakeDeliveryAuditInfo({ examine_status, examine_reason, type }: Params) {
  const { close } = useScreen()
  const status = int(examine_status)
  const outcome = OUTCOMES.get(status)
  return (
    <ScrollView style={styles.ground} contentContainerStyle={styles.page}>
      {outcome && (
        <>
          <Icon picture={`/MoxCarpool/${outcome.picture}.png`} width={220} />
          <Text style={look.heading}>{outcome.text}</Text>
        </>
      )}
      {status === Review.refused && (
        <>
          <View style={styles.reason}>
            <Text role="heading" style={look.cardTitle}>
              未通过原因：
            </Text>
            <Text style={[look.body, styles.words]}>{examine_reason}</Text>
          </View>
          <JoinedButtons
            style={styles.buttons}
            buttons={[
              { title: '返回', ground: color.white, ink: color.themeColor, onPress: close },
              {
                title: '重新提交',
                // Only the type goes along. The button for publishing again in the order's own bar
                // differs in this: it also hands over the whole order as `form`.
                onPress: () => NavigationService.navigate('TakeDeliveryPublish', { type: type ?? '' }),
              },
            ]}
          />
        </>
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: color.white },
  page: { alignItems: 'center', gap: SH(30), paddingHorizontal: SW(30), paddingVertical: SH(80) },
  reason: {
    alignSelf: 'stretch',
    gap: SH(12),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  words: { lineHeight: lineOf(SH(40)) },
  buttons: { width: SW(568), height: SH(80), borderWidth: 1, borderColor: color.themeColor, borderRadius: SH(40) },
})
