import { useState } from 'react'
import { look } from '@/styles'
import { ShopOptionLists } from '@/utils/ShopOptionLists'
import { Text } from '../basics/Text'
import { SmallButton } from '../buttons/small'
import { BottomSheet } from '../dialogs/BottomSheet'
import { CategorySelectList } from '../lists/CategorySelectList'
import { Icon } from '../media/Picture'

export const SIX_MONTHS = 4

/** Names the time that a history covers, and opens the choice of another. */
export function TimeRangeButton({ range, onChoose }: { range: number; onChoose(range: number): void }) {
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  const ranges = ShopOptionLists.timeCategoryList.map((one) => ({ ...one, select: one.category_id === range ? 1 : 2 }))
  return (
    <>
      <SmallButton onPress={() => setOpen(true)}>
        <Text style={look.body}>{ranges.find((one) => one.category_id === range)?.category_name}</Text>
        <Icon picture="/scondHandMarket/sdown.png" width={16} />
      </SmallButton>
      {isOpen && (
        <BottomSheet onBack={close} onOutside={close}>
          <CategorySelectList
            list={ranges}
            selectTo={(chosen) => {
              close()
              onChoose(chosen)
            }}
          />
        </BottomSheet>
      )}
    </>
  )
}
