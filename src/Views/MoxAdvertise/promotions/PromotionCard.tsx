import { StyleSheet, View } from 'react-native'
import { Facts } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { isDue } from '@/components/payment/paidOrders'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { PromotionStatus } from '@/utils/numberings'
import { lineOf, SH, ST, SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import { budgetOf, STATUSES, type PromotionActivityRecord } from './PromotionActivity'

type Press = (promotion: PromotionActivityRecord) => void

interface Props {
  orderInfo: PromotionActivityRecord
  handleClickCancel: Press
  handleEdit: Press
  handlepayNow: Press
  handleDel: Press
}

const { unpaid, toCome, running, over, cancelled } = PromotionStatus

/** What an employer pays for a job to be recommended, how far that has come, and what can be done with it. */
export function PromotionCard({ orderInfo: promotion, handleClickCancel, handleEdit, handlepayNow, handleDel }: Props) {
  const status = int(promotion.activity_status)
  const isOver = status === over || status === cancelled
  // The server hears late of what was paid.
  const isUnpaid = isDue(budgetOf(promotion.order_id), status, unpaid)
  const reason = status === over ? promotion.end_reason : promotion.cancel_reason
  const known = STATUSES.get(status)
  return (
    <>
      <Text style={look.cardTitle}>{promotion.activity_title}</Text>
      <Facts
        inColumns
        facts={[
          ['推广分享次数：', promotion.share_job_num],
          ['活动简历：', promotion.receive_resume_num],
          ['每日奖励上限：', promotion.share_job_send_resume_shopkeeper_day_num],
          ['推广预算：', promotion.activity_budget],
          ['剩余预算：', promotion.surplus_money],
          ['奖励金额：', promotion.share_job_send_resume_money],
        ]}
      />
      <Text style={look.secondary}>
        活动时间：{promotion.start_time} 至 {promotion.end_time}
      </Text>
      {isOver && (
        <>
          <Text style={look.secondary}>结束时间：{promotion.end_time}</Text>
          {!!reason && (
            <Text style={look.secondary}>
              {status === over ? '结束' : '取消'}原因：<Text style={styles.reason}>{reason}</Text>
            </Text>
          )}
        </>
      )}
      <View style={styles.foot}>
        <Text style={[look.secondary, styles.status, { color: known?.ink }]}>
          {status === unpaid && !isUnpaid ? '支付确认中' : known?.name}
          {isUnpaid && `￥${promotion.activity_budget}`}
        </Text>
        <View style={styles.buttons}>
          {isUnpaid && (
            <PromotionButton title="取消推广" ground={color.orange} handleClick={() => handleClickCancel(promotion)} />
          )}
          {isUnpaid && <PromotionButton title="编辑" handleClick={() => handleEdit(promotion)} />}
          {isUnpaid && <PromotionButton title="去支付" ground="#00b359" handleClick={() => handlepayNow(promotion)} />}
          {(status === toCome || status === running) && (
            <PromotionButton title="结束推广" ground={color.orange} handleClick={() => handleClickCancel(promotion)} />
          )}
          {isOver && <PromotionButton title="删除" ground="red" handleClick={() => handleDel(promotion)} />}
        </View>
      </View>
    </>
  )
}

interface ButtonProps {
  title: string
  ground?: string
  handleClick(): void
}

const PromotionButton = ({ title, ground = color.themeColor, handleClick }: ButtonProps) => (
  <Pressable
    role="button"
    hitSlop={SH(14)}
    style={({ pressed }) => [styles.button, { backgroundColor: ground }, pressed && styles.pressed]}
    onPress={() => handleClick()}
  >
    <Text style={styles.title}>{title}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  reason: { color: 'red' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(12),
    paddingTop: SW(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  status: { flexShrink: 1, fontWeight: '700' },
  buttons: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: SW(16) },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SW(122),
    height: SH(44),
    paddingHorizontal: SW(12),
    borderRadius: SH(22),
  },
  pressed: { opacity: 0.7 },
  title: { fontSize: ST(24), lineHeight: lineOf(SH(44)), color: color.white },
})
