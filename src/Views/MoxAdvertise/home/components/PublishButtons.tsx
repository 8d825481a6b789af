/*
 * Draws two buttons of equal width, one towards a new résumé and one towards a new job. The first
 * leads straight to the résumé form, for full-time work. The second depends on the identity its
 * parent has loaded. Both only navigate.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Ground } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { FirmType, ResumeKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne } from '@/utils/values'
import type { Recruit } from '../../components/useRecruitIdentity'

const { navigate } = NavigationService

/** For who has neither a résumé nor a company yet. */
export function PublishButtons({ identity }: Recruit) {
  // `is_entry` is asked first: unless it is 1, the press leads to `AdvertiseEntryOptions` and
  // `firm_type` plays no part. With it, a shop opens `AdvertiseSelect` with type 1, any other firm
  // with type 0.
  const { is_entry, firm_type } = identity.data
  const publishJob = () =>
    isOne(is_entry)
      ? navigate('AdvertiseSelect', { type: int(firm_type) === FirmType.shop ? 1 : 0 })
      : navigate('AdvertiseEntryOptions')
  return (
    <View style={styles.row}>
      <Button
        title="发布简历"
        picture="bj1tn1"
        onPress={() => navigate('AdvertiseAddResumeWhite', { type: ResumeKind.fullTime })}
      />
      <Button title="发布职位" picture="bjttn2" onPress={publishJob} />
    </View>
  )
}

const Button = ({ title, picture, onPress }: { title: string; picture: string; onPress(): void }) => (
  <Pressable role="link" style={styles.button} onPress={onPress}>
    <Ground picture={`/MoxAdvertise/home/${picture}.png`} />
    <Text style={[look.heading, styles.title]}>{title}</Text>
  </Pressable>
)

/**
 * `overflow` cuts the picture behind the title to the button's rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SW(10), marginHorizontal: SW(30) },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: SW(100),
    borderRadius: SW(12),
    overflow: 'hidden',
  },
  title: { color: color.white },
})
