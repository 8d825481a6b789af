/*
 * Shows one authority account with its details and a follow button, and below them its releases.
 * The two load separately, so a failure of the account appears within the list's head while the
 * releases remain in use. Following goes through `useToggle`, which is given the loaded account
 * and the field to change, and afterwards the account is loaded again. The releases may be mixed
 * with adverts, which `RowOrAdvert` deals with.
 */
import { StyleSheet, View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Facts } from '@/components/basics/DetailPart'
import { FailedView } from '@/components/basics/EmptyView'
import { NewsItemPlaceholder, Paragraph } from '@/components/basics/Placeholders'
import { FollowButton } from '@/components/buttons/FollowButton'
import { NewsItemCard, type NewsItem } from '@/components/cards/NewsItemCard'
import { openNews } from '@/components/cards/openNews'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useToggle } from '@/hooks/useToggle'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { NewsType } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { AccountPlaceholder, AccountRow } from '../components/AccountRow'
import { setFollowed } from '../components/setFollowed'

/**
 * What the card shows of the account. `AccountCard` takes it as a Partial, so none of these fields
 * may be relied on there.
 */
interface Account {
  cert_header: string
  user_name: string
  fans_num: Id
  is_follow: Id
  attestation_type: string
  phone: string
  address: string
}

/**
 * A row of this page's list, either a news item with its `notice_id` or an advert. It is not the
 * `Release` of the editor, which has the same name.
 */
type Release = OrAdvert<NewsItem & { notice_id: Id }>

/**
 * The `id` is sent as `user_id` in both requests and also names the account to follow. It stands
 * in both dependency lists, so that card and releases belong to the same account.
 */
export default function InstitutionDetail({ id }: { id?: Id }) {
  const account = useLoad(() => LocalInformationApi.userDetail<Account>({ user_id: id }), [id], { onReturn: true })
  // Rows are known by `notice_id`, the same field by which a release is opened further down.
  const releases = usePagedList(
    (page, limit) => LocalInformationApi.noticeList<Release[]>({ user_id: id, page, limit }),
    [id],
    { id: 'notice_id' },
  )
  const toggle = useToggle()
  // `toggle` gets the record, the name of its field, the call that tells the server and what to do
  // with the answer. The toast shows the server's own message, so no wording for following or
  // unfollowing is chosen here.
  const follow = () =>
    toggle(
      account,
      'is_follow',
      (state) => setFollowed(id, state),
      (_, { msg }) => {
        toast(msg)
        account.reload() // for the count
      },
    )

  // The handler passes over whatever the card hands it and opens the release by the row's
  // `notice_id`.
  return (
    <PagedList
      {...releases}
      ListHeaderComponent={
        <View style={styles.head}>
          {account.state === 'loading' && <Skeleton />}
          {account.state === 'failed' && <FailedView isSmall {...account.page} style={styles.failed} />}
          {account.state === 'ready' && <AccountCard account={account.data} onFollow={follow} />}
        </View>
      }
      skeleton={<NewsItemPlaceholder imagePosi="left" />}
      renderList={({ item }) => (
        <RowOrAdvert row={item}>
          <NewsItemCard
            content={item}
            imagePosi="left"
            handleJumpInfo={() => openNews(item.notice_id, NewsType.release)}
          />
        </RowOrAdvert>
      )}
    />
  )
}

/**
 * The title and the look of the button come from the same test on `is_follow`, so they cannot
 * contradict each other. The number of followers is passed as a child and lands below the name.
 */
const AccountCard = ({ account, onFollow }: { account: Partial<Account>; onFollow(): void }) => (
  <>
    <AccountRow
      picture={account.cert_header}
      name={account.user_name}
      button={
        <FollowButton
          title={isOne(account.is_follow) ? '已关注' : '+关注'}
          isFollowed={isOne(account.is_follow)}
          onPress={onFollow}
        />
      }
    >
      {account.fans_num}粉丝
    </AccountRow>
    <View style={styles.facts}>
      <Facts
        facts={[
          ['认证 ', account.attestation_type],
          ['电话 ', account.phone],
          ['地址 ', account.address],
        ]}
      />
    </View>
  </>
)

/** About as high as the card, or the releases would jump when that comes after them. */
const Skeleton = () => (
  <>
    <AccountPlaceholder />
    <View style={styles.facts}>
      <Paragraph widths={[40, 50, 60, 30]} />
    </View>
  </>
)

/**
 * `facts` pads both the card's facts and the skeleton's lines, so a change to it keeps the two
 * aligned.
 */
const styles = StyleSheet.create({
  head: { borderBottomWidth: SW(12), borderColor: color.inputBackground },
  facts: { paddingHorizontal: SW(30), paddingBottom: SW(30) },
  failed: { padding: SW(30) },
})
