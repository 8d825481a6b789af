/*
 * Shows the account's own releases page by page, with a keyword search above and ways to edit,
 * delete or add one. A search changes the filter, on which the list depends. Deleting runs through
 * `useRemoval`, with a confirmation and the sign-in check ahead of the request. Editing and adding
 * both lead to the `AuthorityRelease` page, which tells them apart by the id.
 */
import { StyleSheet, View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { NewsItemPlaceholder } from '@/components/basics/Placeholders'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { DeleteButton, SignButton } from '@/components/buttons/small'
import { NewsItemCard, type NewsItem } from '@/components/cards/NewsItemCard'
import { confirmDeletion } from '@/components/dialogs/confirm'
import { PagedList } from '@/components/lists/PagedList'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { askAccount, openNewRelease, useSignIn } from './account'

/** What the signed-in authority account has published. */
export default function AuthorityReleaseList() {
  const [filter, change] = useFilter({ keywords: '' })
  // The whole `filter` is the dependency, and its fields travel beside page and limit in each
  // request. No account is passed here: the one set by `actFor` decides whose releases come back.
  const releases = usePagedList(
    (page, limit) => LocalInformationApi.governmentNoticeMagList<NewsItem[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'id' },
  )
  const signIn = useSignIn()
  const remove = useRemoval(releases)

  // Serves the edit button and a press on the card alike, so both open the editor with the
  // release's id.
  const edit = (id?: Id) => NavigationService.navigate('AuthorityRelease', { id })
  // The steps stop at the first that yields nothing true: after a declined confirmation no sign-in
  // is asked for, and without an account no request goes out. `remove` then gets that false value
  // in place of a server's answer.
  const discard = (release: NewsItem) =>
    remove(
      release,
      async () =>
        (await confirmDeletion()) &&
        (await askAccount()) &&
        LocalInformationApi.delGovernmentNoticeMag({ id: release.id }),
    )

  return (
    <View style={CommonStyles.container}>
      <SearchBar searchTo={(keywords) => change({ keywords })} />
      <PagedList
        {...releases}
        retry={signIn}
        skeleton={<NewsItemPlaceholder imagePosi="left" />}
        renderList={({ item }) => (
          <View>
            <View style={styles.controls}>
              <SignButton title={t('edit')} picture="/common/edit.png" onPress={() => edit(item.id)} />
              <DeleteButton onPress={() => discard(item)} />
            </View>
            <NewsItemCard content={item} imagePosi="left" handleJumpInfo={edit} />
          </View>
        )}
      />
      <View style={styles.foot}>
        <GuardedButton title="发布" uploadTo={openNewRelease} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: SW(36),
    marginTop: SH(16),
    marginHorizontal: SW(30),
  },
  foot: { paddingVertical: SH(20), backgroundColor: color.white },
})
