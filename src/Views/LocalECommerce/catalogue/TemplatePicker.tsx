import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { Icon, Photo } from '@/components/media/Picture'
import { present } from '@/hooks/present'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import type { ShopKind } from '../components/shopKinds'

/** Its id stands in the field of the `ShopKind`. */
export interface GoodsTemplate {
  [field: string]: Id
  template_name: string
  template_pic: string
}

/** The form begins empty. */
const CUSTOM = 0

/**
 * Gives `askTemplate`, which asks within a deed with what a new form is to begin, and ends with a template's id, or with
 * nothing when the user closes it. It begins with what was chosen last.
 */
export function useTemplatePicker(kind: ShopKind) {
  const last = useRef<Id>(CUSTOM)
  return (templates: GoodsTemplate[]) =>
    present<Id | undefined>(
      (answer) => (
        <TemplatePicker {...{ kind, templates, answer }} first={last.current} onChoose={(id) => (last.current = id)} />
      ),
      undefined,
    )
}

interface Props {
  kind: ShopKind
  templates: GoodsTemplate[]
  first: Id
  onChoose(id: Id): void
  answer(id?: Id): void
}

function TemplatePicker({ kind, templates, first, onChoose, answer }: Props) {
  const [id, setId] = useState(first)
  const all = [
    { id: CUSTOM, name: '自定义', picture: <Icon picture="/LocalECommerce/myShop/goodManagement.png" width={40} /> },
    ...templates.map((template) => ({
      id: template[kind.fields.template],
      name: template.template_name,
      picture: <Photo uri={template.template_pic} style={styles.photo} />,
    })),
  ]
  const chosen = all.find((template) => isSame(template.id, id)) ?? all[0]

  return (
    <ConfirmDialog
      modalVisible
      customMsg
      name="选择商品模板"
      sureText={t('sure')}
      cancleText="取消"
      boxWidth={SW(688)}
      btnPadding={SW(80)}
      clickSure={() => answer(chosen.id)}
      clickCancel={() => answer()}
    >
      <ScrollView style={styles.list} contentContainerStyle={styles.templates} role="radiogroup">
        {all.map((template) => {
          const isChosen = template === chosen
          return (
            <Pressable
              key={template.id}
              role="radio"
              aria-checked={isChosen}
              style={styles.template}
              onPress={() => {
                setId(template.id)
                onChoose(template.id)
              }}
            >
              <View style={[styles.ring, isChosen && styles.chosenRing]}>
                <View style={styles.circle}>{template.picture}</View>
              </View>
              <Text numberOfLines={2} style={[look.secondary, styles.name, isChosen && styles.chosen]}>
                {template.name}
              </Text>
            </Pressable>
          )
        })}
      </ScrollView>
    </ConfirmDialog>
  )
}

const SIZE = SW(72)

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginBottom: SH(30) },
  templates: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SH(24) },
  template: { alignItems: 'center', gap: SH(8), width: '25%', paddingHorizontal: SW(8) },
  ring: { padding: SW(4), borderWidth: SW(2), borderRadius: SIZE, borderColor: color.clear },
  chosenRing: { borderColor: color.themeColor },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE,
    overflow: 'hidden',
    backgroundColor: color.inputBackground,
  },
  photo: { width: SIZE, height: SIZE },
  name: { textAlign: 'center' },
  chosen: { color: color.themeColor, fontWeight: '700' },
})
