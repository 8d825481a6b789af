/*
 * Lists a shop's freight schemes page by page, each as a card with buttons to edit and to delete
 * it. Adding and editing lead to the same screen and differ only in the id passed along. Deleting
 * asks first, and the list and the removal share one paged state.
 */
import { StyleSheet } from 'react-native'
import { ShopManageApi } from '@/api/ShopManageApi'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { SignButton } from '@/components/buttons/small'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { confirmDeletion } from '@/components/dialogs/confirm'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { FreightKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import { NEW } from '../components/shopKinds'

interface FreightScheme {
  freight_id: Id
  freight_name: string
  /** A `FreightKind`. */
  freight_type: Id
  min_freight_fee: Id
}

/**
 * The editing screen takes an id above 0 for a stored scheme and anything else for a new one, so
 * `NEW` must not be above 0.
 */
const edit = (freight_id: Id) => NavigationService.navigate('LocalECommerceEditFreightScheme', { freight_id })

/** The schemes by which a shop charges for sending its goods. */
export default function LocalECommerceShippingPlan() {
  const schemes = usePagedList(
    (page, limit) => ShopManageApi.getShopFreightList<FreightScheme[]>({ page, limit }),
    [],
    { id: 'freight_id' },
  )
  // Gets the scheme along with a function that asks and then sends the request. When the answer is
  // no, that function ends with the falsy answer and nothing is sent.
  const remove = useRemoval(schemes)
  const ask = () => confirmDeletion('您确认要删除该运费方案吗？')
  return (
    <CardList
      {...schemes}
      draw={(scheme) => (
        <FreightSchemeCard
          scheme={scheme}
          onDelete={() =>
            remove(scheme, async () => (await ask()) && ShopManageApi.delShopFreight({ freight_id: scheme.freight_id }))
          }
        />
      )}
    >
      <GuardedButton title={t('add')} uploadTo={() => edit(NEW)} />
    </CardList>
  )
}

/**
 * Any type other than free is labelled as charged. The lowest price is shown as the server sends
 * it, even for a free scheme.
 */
const FreightSchemeCard = ({ scheme, onDelete }: { scheme: FreightScheme; onDelete(): void }) => (
  <>
    <Line>
      <Cut style={look.cardTitle}>{scheme.freight_name}</Cut>
      <Gap />
      <Line style={styles.buttons}>
        <SignButton
          title={t('edit')}
          picture="/LocalECommerce/myShop/edit.png"
          onPress={() => edit(scheme.freight_id)}
        />
        <SignButton title={t('delete')} picture="/LocalECommerce/myShop/dele.png" onPress={onDelete} />
      </Line>
    </Line>
    <Line>
      <Cut>最低价格：¥{scheme.min_freight_fee}</Cut>
      <Gap />
      <Cut>收费类型：{isSame(scheme.freight_type, FreightKind.free) ? '包邮' : '收取运费'}</Cut>
    </Line>
  </>
)

/**
 * Without `flexShrink: 0` a long name could squeeze the buttons.
 */
const styles = StyleSheet.create({ buttons: { flexShrink: 0, columnGap: SW(32), marginLeft: SW(20) } })
