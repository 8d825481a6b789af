import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { RoundButton } from '@/components/buttons/RoundButton'
import { SignButton, SmallButton } from '@/components/buttons/small'
import { Sheet } from '@/components/dialogs/Sheet'
import { Chip } from '@/components/forms/Chip'
import { Icon } from '@/components/media/Picture'
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight'
import { bottomInset } from '@/platform/insets'
import { toast } from '@/platform/overlays'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isSame } from '@/utils/values'
import { CategoryColumns } from './CategoryColumns'
import { useServiceCategories, type ServiceCategory } from './useServiceCategories'

const MOST = 5

interface Props {
  modalVisible: boolean
  /** What its owner was last handed. */
  resultClassifyList: ServiceCategory[]
  clickCancel(): void
  clickSure(categories: ServiceCategory[]): void
}

/** Its owner closes it and keeps the choice. What was searched for before a choice shows again with it. */
export function ServiceCategoryFilter({ modalVisible, resultClassifyList, clickCancel, clickSure }: Props) {
  const [keywords, keepKeywords] = useState('')
  const cancel = () => {
    keepKeywords('')
    clickCancel()
  }
  const sure = (chosen: ServiceCategory[], typed: string) => {
    keepKeywords(typed)
    clickSure(chosen)
  }
  return modalVisible && <Panel before={resultClassifyList} keywords={keywords} cancel={cancel} sure={sure} />
}

interface PanelProps {
  before: ServiceCategory[]
  keywords: string
  cancel(): void
  sure(chosen: ServiceCategory[], typed: string): void
}

function Panel({ before, keywords, cancel, sure }: PanelProps) {
  const statusBarHeight = useStatusBarHeight()
  const categories = useServiceCategories({ keywords })
  const [chosen, choose] = useState(before)

  const isChosen = ({ id }: ServiceCategory) => chosen.some((one) => isSame(one.id, id))
  const remove = ({ id }: ServiceCategory) => choose(chosen.filter((one) => !isSame(one.id, id)))
  const press = (category: ServiceCategory) => {
    if (isChosen(category)) remove(category)
    else if (chosen.length < MOST) choose([...chosen, category])
    else toast(`分类最多可选${MOST}个`)
  }
  const reset = () => {
    choose([])
    categories.restart()
  }

  return (
    <Sheet
      way="fromLeft"
      opacity={0.5}
      style={[styles.panel, { paddingTop: statusBarHeight }]}
      onBack={cancel}
      onOutside={cancel}
    >
      <CategoryColumns
        categories={categories}
        column={3}
        skeleton={
          <View style={styles.cell}>
            <ImgContent width={120} height={56} radius={8} />
          </View>
        }
        draw={(category) => (
          <View style={styles.cell}>
            <Chip
              label={category.classify_name}
              isChosen={isChosen(category)}
              style={styles.chip}
              onPress={() => press(category)}
            />
          </View>
        )}
      />
      {chosen.length > 0 && (
        <ScrollView style={styles.chosen} contentContainerStyle={styles.chosenRows}>
          {chosen.map((category) => (
            <SmallButton
              key={category.id}
              label={`移除${category.classify_name}`}
              style={styles.removable}
              onPress={() => remove(category)}
            >
              <Text numberOfLines={1} style={[look.secondary, styles.name]}>
                {category.classify_name}
              </Text>
              <Icon picture="/ReachHome/common/del.png" width={24} />
            </SmallButton>
          ))}
        </ScrollView>
      )}
      <View style={styles.foot}>
        <SignButton title="重置" picture="/ReachHome/common/reset.png" onPress={reset} />
        <View style={styles.sure}>
          <RoundButton title="确定" sure={() => sure(chosen, categories.field.value)} />
        </View>
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  panel: { flex: 1, width: '80%', paddingBottom: bottomInset, backgroundColor: color.white },
  cell: { flexGrow: 1, paddingHorizontal: SW(6), paddingBottom: SW(16) },
  chip: { flexGrow: 1, minWidth: 0, paddingHorizontal: SW(6) },
  chosen: { flexGrow: 0, flexShrink: 0, maxHeight: SH(230) },
  chosenRows: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(16), padding: SW(20) },
  removable: {
    maxWidth: '100%',
    paddingHorizontal: SW(16),
    borderRadius: SW(8),
    backgroundColor: color.inputBackground,
  },
  name: { flexShrink: 1 },
  foot: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(30),
    paddingHorizontal: SW(30),
    paddingVertical: SH(20),
  },
  sure: { flex: 1 },
})
