/*
 * Draws one button for each sample share record and opens the share sheet with the record that was
 * pressed. The table's keys serve both as button text and as React keys, so another kind of share
 * needs only another entry. The state setter goes along as shareSuccess, and the number it is
 * called with appears after the buttons as the chosen channel.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { Text } from '@/components/basics/Text'
import type { ShareRecord } from '@/components/share/prepareShare'
import { openShareSheet } from '@/components/share/ShareSheet'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ShareTitleKind as Kind, ShareTokenModule } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'

/**
 * Both are called as plain functions from here on, so they get no `this`. They must be there
 * before SHARES, which calls them while the module loads.
 */
const { getPath, getActiveH5Path } = SharePaths

/**
 * Built once, when the module loads: links and the poster's picture address are fixed then, and
 * `location` must already exist. Where there is a tokenParameter, its jump_id repeats the id in
 * the link, 2001 for 商品 and 职位, so change the two together.
 */
const SHARES: Record<string, ShareRecord> = {
  商品: {
    share_module: Kind.shops,
    title: '红烧牛肉面',
    linkUrl: getPath(15, { goods_id: 2001, good_type: 0 }),
    tokenParameter: { jump_id: 2001, module_type: ShareTokenModule.goods },
    posterData: {
      type: 7,
      shop_name: '老街面馆',
      goods_name: '红烧牛肉面',
      goods_price: '13.00',
      cover_pic: location.origin + photo('牛肉面', 2001),
    },
  },
  职位: {
    share_module: Kind.jobs,
    title: '米粉车间普工',
    linkUrl: getPath(13, { job_id: 2001, type: 1 }),
    tokenParameter: { jump_id: 2001, module_type: ShareTokenModule.job },
    notShow: 8,
  },
  到家: { share_module: Kind.homeServices, title: '家政保洁', linkUrl: getPath(20, { shop_id: 1 }) },
  资讯: { share_module: Kind.news, title: '青澜街道的早市下个月起搬到河东广场', linkUrl: getPath(2, { id: 1 }) },
  发布: { share_module: Kind.release, title: '停水通知', linkUrl: getPath(1, { id: 1, type: 2, is_interaction: 1 }) },
  二手: { share_module: Kind.secondHand, title: '九成新婴儿车', linkUrl: getPath(7, { id: 1 }) },
  咨询: { share_module: Kind.consulting, title: '合同审查', linkUrl: getPath(5, { id: 1, service_type: 1 }) },
  专家: { share_module: Kind.expert, title: '周律师', linkUrl: getPath(6, { id: 1 }) },
  开发: { share_module: Kind.development, title: '门店小程序', linkUrl: getPath(4, { id: 1, service_type: 2 }) },
  中介: { share_module: Kind.houseAgency, title: '安家房产', linkUrl: getPath(11, { id: 1 }) },
  求租: { share_module: Kind.house, title: '求租两室一厅', linkUrl: getPath(10) },
  圈子: { share_module: Kind.circle, title: '河边的梅花开了', linkUrl: getPath(3, { id: 1 }), share_link_id: 5 },
  捎货: { share_module: Kind.errands, title: '帮买帮送', linkUrl: getPath(21) },
  店主: {
    share_module: Kind.shopkeeper,
    title: '我的平台',
    linkUrl: getPath(22, { platform_id: 3, shopkeeper_id: 1 }),
  },
  福利: { share_module: Kind.benefits, title: '幸运大转盘', linkUrl: getActiveH5Path(3) },
}

/** One share of each kind of title. */
export function ShareSheet() {
  // Undefined until the sheet reports a channel, so the text starts out empty. A later share
  // replaces the number: after 5 the text reads 渠道 5.
  const [channel, shareSuccess] = useState<number>()
  return (
    <View style={styles.all}>
      {Object.entries(SHARES).map(([name, record]) => (
        <Pressable key={name} role="button" style={styles.one} onPress={() => openShareSheet(record, { shareSuccess })}>
          <Text style={look.link}>{name}</Text>
        </Pressable>
      ))}
      <Text testID="chosen" style={look.secondary}>
        {channel && `渠道 ${channel}`}
      </Text>
    </View>
  )
}

/**
 * The row wraps, so buttons that don't fit go on below, and the chosen channel follows the last
 * one.
 */
const styles = StyleSheet.create({
  all: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SW(16), paddingHorizontal: SW(30) },
  one: { padding: SW(28), borderRadius: SW(16), backgroundColor: color.white },
})
