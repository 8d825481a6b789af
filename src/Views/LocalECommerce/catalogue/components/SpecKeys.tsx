import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { FormRow } from '@/components/forms/FormRow'
import { RowLink } from '@/components/forms/RowButton'
import { Icon } from '@/components/media/Picture'
import { t } from '@/i18n'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { ShopKind } from '../../components/shopKinds'
import type { SpecKey } from '../specifications'
import { useSpecKeys } from './useSpecKeys'

interface Props {
  kind: ShopKind
  keys: SpecKey[]
  /** Gets what the server has accepted. */
  change(keys: SpecKey[]): void
}

/** What goods or services are told apart by. */
export function SpecKeys({ kind, keys, change }: Props) {
  const { addKey, renameKey, removeKey, addValue, renameValue, removeValue } = useSpecKeys(kind, keys, change)
  return (
    <>
      <FormRow title="规格名：" right={<RowLink onPress={addKey}>新增</RowLink>} />
      {keys.map((key) => (
        <View key={key.spec_key_id} style={styles.key}>
          <View style={styles.head}>
            <Text numberOfLines={1} style={[look.cardTitle, styles.name]}>
              {key.key_name}：
            </Text>
            <Word title="添加规格值" onPress={() => addValue(key)} />
            <Word title={t('edit')} onPress={() => renameKey(key)} />
            <Word title={t('delete')} onPress={() => removeKey(key)} />
          </View>
          <View style={styles.values}>
            {key.spec_value_list.map((value) => (
              <View key={value.spec_value_id} style={styles.value}>
                <SmallButton
                  label={`删除${value.value_name}`}
                  style={styles.shown}
                  onPress={() => removeValue(key, value)}
                >
                  <Icon picture="/MoxCarpool/close.png" width={24} tintColor={color.btnBorderColor} />
                  <Text numberOfLines={1} style={[look.body, styles.shown]}>
                    {value.value_name}
                  </Text>
                </SmallButton>
                <Word title={t('edit')} label={`编辑${value.value_name}`} onPress={() => renameValue(key, value)} />
              </View>
            ))}
          </View>
        </View>
      ))}
    </>
  )
}

const Word = ({ title, ...button }: { title: string; label?: string; onPress(): void }) => (
  <SmallButton {...button}>
    <Text style={styles.word}>{title}</Text>
  </SmallButton>
)

const styles = StyleSheet.create({
  key: { ...CommonStyles.borderLine_1px, paddingBottom: SH(20) },
  head: { flexDirection: 'row', alignItems: 'center', gap: SW(30), height: SH(84) },
  name: { flexShrink: 1, flexGrow: 1, minWidth: 0 },
  word: { ...look.hint, color: color.themeColor, fontWeight: '700' },
  values: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(16) },
  value: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(20),
    maxWidth: '100%',
    height: SH(64),
    paddingHorizontal: SW(20),
    borderRadius: SW(8),
    backgroundColor: color.inputBackground,
  },
  shown: { flexShrink: 1 },
})
