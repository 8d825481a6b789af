/*
 * Lists the accounts that the user follows, each with a button that ends or renews the following.
 * The button's press runs through `useRemoval`, which is tied to this same list, and then shows
 * the server's message. A press on the row itself opens the account's own screen. `government_id`
 * serves throughout: as the row's identity, for the follow request and for that screen.
 */
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { FollowButton } from '@/components/buttons/FollowButton'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { isOne, type Id } from '@/utils/values'
import { AccountPlaceholder, AccountRow } from '../components/AccountRow'
import { setFollowed } from '../components/setFollowed'

interface FollowedAccount {
  government_id: Id
  user_pic: string
  user_name: string
  fans_num: Id
  /**
   * 1: followed. Other values draw the button as not followed.
   */
  is_follow: Id
}

export default function InformationAttention() {
  const accounts = usePagedList(
    (page, limit) => LocalInformationApi.myFollowList<FollowedAccount[]>({ page, limit }),
    [],
    { id: 'government_id' },
  )
  const remove = useRemoval(accounts)
  // Sends the opposite of the row's state: a row with 1 sends 2, which `setFollowed` turns into
  // `delFollow`, and other rows send 1 for `addFollow`. The state is read from the row at the
  // press.
  const press = (account: FollowedAccount) =>
    remove(
      account,
      () => setFollowed(account.government_id, isOne(account.is_follow) ? 2 : 1),
      ({ msg }) => toast(msg),
    )

  return (
    <PagedList
      {...accounts}
      skeleton={<AccountPlaceholder />}
      renderList={({ item }) => (
        <AccountRow
          picture={item.user_pic}
          name={item.user_name}
          style={CommonStyles.borderLine_1px}
          button={
            <FollowButton
              isFollowed={isOne(item.is_follow)}
              title={isOne(item.is_follow) ? '已关注' : '未关注'}
              onPress={() => press(item)}
            />
          }
          onPress={() => NavigationService.navigate('institutionDetail', { id: item.government_id })}
        >
          {item.fans_num}粉丝
        </AccountRow>
      )}
    />
  )
}
