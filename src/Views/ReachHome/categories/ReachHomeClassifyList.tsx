import { StyleSheet, View } from 'react-native'
import { PageHeader } from '@/components/bars/PageHeader'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { Icon, Photo } from '@/components/media/Picture'
import { rowsOf } from '@/hooks/rows'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isSame } from '@/utils/values'
import { CategoryColumns } from './CategoryColumns'
import { useServiceCategories, type ServiceCategory } from './useServiceCategories'

interface Params {
  /** The choice so far, or records without fields. */
  firstClassify?: Partial<ServiceCategory>
  secondClassify?: Partial<ServiceCategory>
  backFirstClassify?(group: ServiceCategory): void
  backSecondClassify?(category: ServiceCategory): void
}

/** The catalogue. A category goes back to the form that has asked for it, or else opens its services. */
export default function ReachHomeClassifyList(params: Params) {
  const { firstClassify, secondClassify, backFirstClassify, backSecondClassify } = params
  const screen = useScreen()
  const act = useAction()
  const categories = useServiceCategories({ group: firstClassify?.id })

  const handBack = (group: ServiceCategory, category: ServiceCategory) => {
    if (!screen.isOpen()) return // a second press
    screen.close()
    backFirstClassify?.(group)
    backSecondClassify?.(category)
  }
  const press = (category: ServiceCategory) => {
    const { id, classify_name } = category
    const { group, groups, list, foundByGroup } = categories
    if (!backSecondClassify)
      return NavigationService.navigate('ReachHomeClassifyNeedList', { title: classify_name, goods_classify_2_id: id })
    if (group) return handBack(group, category)
    act(async () => {
      const answers = await foundByGroup()
      const place = answers.findIndex((answer) => rowsOf(answer).some((one) => isSame(one.id, id)))
      // Either a request has failed, or the category has gone since.
      if (place < 0) return answers.find(({ code }) => code !== 200) ?? list.reload()
      handBack(groups[place], category)
    })
  }

  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle="帮助" showLeftBtn type={2} />
      <CategoryColumns
        categories={categories}
        column={4}
        skeleton={
          <View style={styles.tile}>
            <ImgContent width={SIDE} height={SIDE} radius={SIDE / 2} />
            <ImgContent width={SIDE} height={24} radius={8} />
          </View>
        }
        draw={(category) => (
          <Pressable
            role="button"
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
            onPress={() => press(category)}
          >
            <View>
              <Photo uri={category.classify_pic} style={styles.picture} />
              {isSame(category.id, secondClassify?.id) && (
                <Icon aria-label="已选" picture="/zorGroup/selected.png" width={34} style={styles.mark} />
              )}
            </View>
            <Text numberOfLines={2} style={[look.secondary, styles.name]}>
              {category.classify_name}
            </Text>
          </Pressable>
        )}
      />
    </View>
  )
}

const SIDE = 100

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: SW(10), paddingHorizontal: SW(4), paddingVertical: SW(16) },
  pressed: { opacity: 0.6 },
  picture: { width: SW(SIDE), height: SW(SIDE), borderRadius: SW(SIDE / 2) },
  mark: { position: 'absolute', top: 0, right: 0 },
  name: { textAlign: 'center' },
})
