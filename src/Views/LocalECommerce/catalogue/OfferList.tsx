import { useState } from 'react'
import { tellFailure } from '@/api/client/ApiClient'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { OutlinedPill } from '@/components/buttons/small'
import { confirm } from '@/components/dialogs/confirm'
import { OptionSheet } from '@/components/dialogs/OptionSheet'
import { CardList } from '@/components/lists/CardList'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Shelf } from '@/utils/numberings'
import { isOne, type Id } from '@/utils/values'
import type { ShopKind } from '../components/shopKinds'
import { isApproved, SellerGoodsCard, SellerGoodsSkeleton, SellerPrice, type SellerGoods } from './SellerGoodsCard'

interface Props {
  kind: ShopKind
  /** As `useFilter` gives it. */
  filter: { fields: { order?: number; keywords?: string; wares_type?: number } }
  add(): void
  openEvaluations(id?: Id): void
}

/** What a shop sells, whatever its state, with all that can be done to each. */
export function OfferList({ kind, filter, add, openEvaluations }: Props) {
  const offers = usePagedList(
    (page, limit) => kind.list<SellerGoods[]>({ page, limit, ...filter.fields }),
    [kind, filter],
    { id: kind.fields.id },
  )
  const idOf = (goods: SellerGoods) => goods[kind.fields.id] ?? ''
  const [openedId, setOpenedId] = useState<Id>()
  const close = () => setOpenedId(undefined)
  const act = useAction()
  const remove = useRemoval(offers)

  /** A refusal leaves the sheet open for another try. */
  const setShelf = (goods: SellerGoods, status: number) =>
    act(
      () => kind.setShelf(idOf(goods), status),
      ({ msg }) => {
        toast(msg)
        offers.patchRow(goods, { status })
        close()
      },
      (refusal) => {
        tellFailure(refusal)
        offers.refresh()
      },
    )

  const removeOffer = (goods: SellerGoods) =>
    remove(
      goods,
      async () => {
        const answer = await kind.setShelf(idOf(goods), Shelf.deleted)
        if (answer.code !== 200 || !isOne(answer.data?.status)) return answer
        const { msg, data } = answer
        if (await confirm(msg, { sureText: '拨打电话', cancleText: '取消' })) playReallyCall(data?.phone)
        return false
      },
      ({ msg }) => toast(msg),
    )

  const leaveFor = (open: () => void) => () => {
    close()
    open()
  }
  const optionsFor = (goods: SellerGoods) => {
    const id = idOf(goods)
    const wares_type = filter.fields.wares_type ?? goods.wares_type
    const options = [
      { name: '上架', press: () => setShelf(goods, Shelf.on) },
      { name: '下架', press: () => setShelf(goods, Shelf.off) },
      { name: t('edit'), press: leaveFor(() => kind.openForm({ id, wares_type })) },
      { name: '评论管理', press: leaveFor(() => openEvaluations(id)) },
      { name: t('delete'), press: leaveFor(() => removeOffer(goods)) },
    ]
    return options.slice(isApproved(goods) ? 0 : 2)
  }
  // The row as the server told it last: a refusal may have brought another state, or none.
  const opened = offers.groupList.find((goods) => idOf(goods) === openedId)
  const options = opened && optionsFor(opened)

  return (
    <>
      <CardList
        {...offers}
        skeleton={<SellerGoodsSkeleton />}
        draw={(goods) => <SellerGoodsCard kind={kind} goods={goods} />}
        drawButtons={(goods) => (
          <>
            <SellerPrice kind={kind} goods={goods} />
            <OutlinedPill title={t('operation')} onPress={() => setOpenedId(idOf(goods))} />
          </>
        )}
      >
        <GuardedButton title={`添加${kind.called}`} uploadTo={add} />
      </CardList>
      {options && (
        <OptionSheet
          modalVisible
          list={options.map(({ name }, i) => ({ id: i + 1, name }))}
          handleClickOpt={(at) => options[at].press()}
          handleClickCancel={close}
        />
      )}
    </>
  )
}
