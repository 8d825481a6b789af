import { StyleSheet, View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { DetailPart } from '@/components/basics/DetailPart'
import { Page } from '@/components/basics/Page'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { useLoad } from '@/hooks/useLoad'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { plus, type Id } from '@/utils/values'
import { NewBuiltPictureStack, type PictureRecord } from './NewBuiltPictureStack'

interface NewHousePicGroup {
  count?: Id
  pic?: PictureRecord[]
}

const CATEGORIES = [
  ['effect_info', '效果图'],
  ['aerial_view_info', '鸟瞰图'],
  ['real_scene_info', '实景图'],
  ['other_info', '其他'],
] as const
type Pictures = Partial<Record<(typeof CATEGORIES)[number][0], NewHousePicGroup>>

/** The pictures of a development, a pile for each category. */
export function NewBuiltPictureTab({ id }: { id: Id }) {
  const pictures = useLoad(() => HouseApi.newHousePicInfo<Pictures>({ id }), [id])
  const groups = CATEGORIES.map(([field, caption]) => ({ caption, ...pictures.data[field] }))
  const total = groups.reduce((sum, { count }) => plus(count, sum), 0)
  return (
    <Page {...pictures} skeleton={<Skeleton />} style={styles.page}>
      <DetailPart title={`全部(${total})`}>
        <View style={styles.piles}>
          {groups.map(({ caption, count = 0, pic }) => (
            <View key={caption} style={styles.pile}>
              <NewBuiltPictureStack list={pic} length={count} title={caption} />
              <Text style={look.secondary}>
                {'  '}
                {caption}({count})
              </Text>
            </View>
          ))}
        </View>
      </DetailPart>
    </Page>
  )
}

const Skeleton = () => (
  <View style={[styles.piles, styles.skeleton]}>
    {CATEGORIES.map(([field]) => (
      <View key={field} style={styles.pile}>
        <ImgContent width={210} height={210} radius={12} />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  page: { paddingBottom: SW(30) },
  piles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SW(30) },
  skeleton: { padding: SW(30) },
  pile: { gap: SW(16), width: '33.3%' },
})
