import { ScrollView, StyleSheet, View } from 'react-native'
import { ProServiceApi } from '@/api/ProServiceApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { CloseButton } from '@/components/buttons/PictureButton'
import { Line } from '@/components/cards/listing'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { present } from '@/hooks/present'
import { useRows } from '@/hooks/useLoad'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'

interface Guarantee {
  guarantee_name?: string
  content?: string
}

/** Explains all that the platform guarantees. */
export const showGuarantees = () => void present<void>((close) => <ServiceGuaranteeSheet close={close} />, undefined)

function ServiceGuaranteeSheet({ close }: { close(): void }) {
  const { data, state, reload } = useRows(() => ProServiceApi.getServiceGuarantee<Guarantee[]>(), [])
  return (
    <BottomSheet style={styles.sheet}>
      <Text role="heading" style={[look.heading, styles.title]}>
        服务保障
      </Text>
      <CloseButton onPress={close} />
      <ScrollView contentContainerStyle={styles.list}>
        {state === 'loading' && <Paragraph widths={[30, 90, 30, 90]} />}
        {state === 'failed' && <FailedView isSmall retry={reload} />}
        {data.map(({ guarantee_name, content }, place) => (
          <View key={place} style={styles.guarantee}>
            <Line>
              <View style={styles.dot} />
              <Text style={look.cardTitle}>{guarantee_name}</Text>
            </Line>
            <Text style={[look.secondary, styles.content]}>{content}</Text>
          </View>
        ))}
      </ScrollView>
    </BottomSheet>
  )
}

const DOT = SW(12)

const styles = StyleSheet.create({
  sheet: { minHeight: '40%' },
  title: { padding: SW(30), textAlign: 'center' },
  list: { gap: SW(30), paddingHorizontal: SW(30), paddingBottom: SW(40) },
  guarantee: { gap: SW(10) },
  dot: { width: DOT, height: DOT, borderRadius: DOT, backgroundColor: color.themeColor },
  content: { marginLeft: DOT + SW(10), lineHeight: ST(36) },
})
