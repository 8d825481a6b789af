/*
 * Lists poster templates page by page, each drawn as a card with a share button inside it. A press
 * hands the template to `share`, which opens the share sheet with a title, a picture, a text, a
 * link and the data for the poster. The card and the poster data are fed from the same record.
 */
import { StyleSheet, View } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { ImgContent } from '@/components/basics/Placeholders'
import { RoundButton } from '@/components/buttons/RoundButton'
import { PagedList } from '@/components/lists/PagedList'
import { openShareSheet } from '@/components/share/ShareSheet'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { ShopkeeperCard } from '@/components/share/SharePoster/posters'
import { usePagedList } from '@/hooks/usePagedList'
import { CommonStyles } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { ShareTitleKind } from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import type { Id } from '@/utils/values'

/**
 * Goes whole to `ShopkeeperCard` and, through `share`, into `posterData`, so a field changed here
 * touches both uses.
 */
interface Template {
  background_cover: string
  /** Who shares it. */
  user_pic: string
  username: string
  logo: string
  platform_name: string
  content: string
  platform_id: Id
  shopkeeper_id: Id
}

/** Posters by which shopkeepers recommend their region's platform. */
export default function PromotionPoster() {
  // No `id` is given, unlike in the neighbouring lists: the record declares none of its own, only
  // those of the platform and the shopkeeper.
  const templates = usePagedList((page, limit) => HomeApi.getSpreadTemplateList<Template[]>({ page, limit }), [])
  return (
    <View style={CommonStyles.greyContainer}>
      <PagedList
        {...templates}
        skeleton={
          <View style={styles.loading}>
            <ImgContent width={646} height={1000} radius={24} />
          </View>
        }
        renderList={({ item }) => (
          <View style={styles.row}>
            <ShopkeeperCard data={item}>
              <View style={styles.button}>
                <RoundButton title="立即分享" btnWidth={SW(320)} sure={() => share(item)} />
              </View>
            </ShopkeeperCard>
          </View>
        )}
      />
    </View>
  )
}

/**
 * `type` stands after the spread, so a field of that name in the answer could not replace the
 * poster's kind. Both ids go into the link, which thus names the shopkeeper as well as the
 * platform.
 */
function share(template: Template) {
  const { platform_name, logo, content, platform_id, shopkeeper_id } = template
  openShareSheet({
    title: platform_name,
    imgPath: logo,
    des: content,
    posterData: { ...template, type: PosterKind.shopkeeper },
    linkUrl: SharePaths.getPath(22, { platform_id, shopkeeper_id }),
    share_module: ShareTitleKind.shopkeeper,
  })
}

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  loading: { alignItems: 'center', marginTop: SW(24) },
  button: { alignItems: 'center', paddingBottom: SW(30) },
})
