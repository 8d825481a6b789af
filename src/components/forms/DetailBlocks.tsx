import { StyleSheet } from 'react-native'
import { useAction } from '@/hooks/useAction'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { confirmDeletion } from '../dialogs/confirm'
import { DetailBlockItem, type DetailBlock } from '../media/DetailBlockItem'
import { Ground } from '../media/Picture'
import { FormPart } from './FormPart'

interface Props {
  blocks: DetailBlock[]
  /** Of each text. */
  maxLength?: number
  change(to: (blocks: DetailBlock[]) => DetailBlock[]): void
}

/** The part of a form in which a detail is composed, block by block. */
export function DetailBlocks({ blocks, maxLength, change }: Props) {
  const act = useAction()
  /** At the end stands none yet: a new one. */
  const write = (at: number) =>
    NavigationService.navigate('AddDetaill', {
      info: blocks[at] ?? {},
      maxLength,
      returnData: (information_text, information_detail_pic) =>
        change((now) => [...now.slice(0, at), { information_text, information_detail_pic }, ...now.slice(at + 1)]),
    })
  const remove = (at: number) =>
    act(async () => {
      if (await confirmDeletion()) change((now) => now.filter((_, i) => i !== at))
    })

  return (
    <FormPart title="详情：">
      {blocks.map((block, at) => (
        <DetailBlockItem key={at} content={block} index={at} clickDel={remove} clickEdit={write} />
      ))}
      <Pressable
        role="button"
        style={({ pressed }) => [styles.add, pressed && styles.pressed]}
        onPress={() => write(blocks.length)}
      >
        <Ground picture="/LocalInformation/addInfo.png" />
        <Text style={look.link}>{t('addDetail')}</Text>
      </Pressable>
    </FormPart>
  )
}

const styles = StyleSheet.create({
  add: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SW(336),
    height: SW(64),
    marginVertical: SH(20),
  },
  pressed: { opacity: 0.6 },
})
