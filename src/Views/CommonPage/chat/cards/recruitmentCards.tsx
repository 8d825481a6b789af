import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { card as cardLook, Cut, Gap, joined, Line, Tag } from '@/components/cards/listing'
import { Icon, Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { has, resumeWords, type RecruitmentBody } from './bodies'
import type { Deeds } from './CardDeeds'

/** What seekers and employers send each other, each card with some of it. */
interface RecruitmentCard {
  id?: Id
  user_name?: string
  sex?: string
  year?: Id
  education?: string
  is_full_time_resume?: boolean | string
  /** 1 delivered to the company, 2 only sent. */
  deliver?: Id
  job_name?: string
  money_area?: string
  interview_time?: string
  address_info?: string
  firm_id?: Id
  firm_name?: string
  logo?: string
  address?: string
  lng?: Id
  lat?: Id
}

export interface RecruitmentProps extends Deeds {
  card: RecruitmentCard
  isOwn: boolean
  /** The message's. */
  msg_id?: Id
  /** Whether the sender believed it read, as a text. */
  isRead?: string
}

export const recruitmentCards: Record<RecruitmentBody, (props: RecruitmentProps) => ReactNode> = {
  company: ({ card: { firm_id, firm_name, logo, address } }) => (
    <Plate onPress={() => NavigationService.navigate('AdvertiseCompanyDetail', { company_id: firm_id! })}>
      <Head title="企业资料" state="已发送" />
      <Line>
        <Photo uri={logo} name={firm_name} style={styles.logo} />
        <Cut lines={2} style={look.cardTitle}>
          {firm_name}
        </Cut>
      </Line>
      <Place>{address}</Place>
    </Plate>
  ),

  resumeRequest({ isOwn, msg_id, answeredBy = 0, suressClick, rejectClick }) {
    const isOpen = !isOwn && !(Number(msg_id) <= answeredBy)
    return (
      <Plate>
        <Text style={look.body}>我想要一份您的简历,您是否同意</Text>
        <Line style={styles.answers}>
          <OutlinedPill title="拒绝" tint={color.textGrayColorFirst} onPress={isOpen ? rejectClick : undefined} />
          <OutlinedPill title="同意" onPress={isOpen ? suressClick : undefined} />
        </Line>
      </Plate>
    )
  },

  resume({ card, chatResumeType }) {
    const { id, user_name = '', sex, year, education, job_name } = card
    const { state, kind } = resumeWords({ ...card }, chatResumeType)
    return (
      <Plate onPress={() => NavigationService.navigate('AdvertiseTalentDetail', { resume_id: id!, type: 1 })}>
        <Head title={`${user_name}的简历`} state={state} />
        <Line>
          <ResumeSign />
          {(has(sex) || has(year)) && <Cut>{joined(' | ', sex, year, education)}</Cut>}
          {!!kind && <Tag>{kind}</Tag>}
        </Line>
        <Cut lines={2}>求职岗位：{job_name}</Cut>
      </Plate>
    )
  },

  interview: ({ card, isOwn, isRead }) => (
    <Plate onPress={isOwn ? undefined : () => NavigationService.navigate('AdvertiseInterview')}>
      {has(card.interview_time) ? (
        <>
          <Head title="邀请面试" />
          <Cut>{card.interview_time}</Cut>
          <Line>
            <ResumeSign />
            <Cut lines={2} style={look.cardTitle}>
              {card.job_name}
            </Cut>
            <Gap />
            <Text numberOfLines={1} style={[look.secondary, styles.money]}>
              {card.money_area}
            </Text>
          </Line>
          <Place>{card.address_info}</Place>
        </>
      ) : (
        <Text style={look.body}>{isRead === 'true' ? '收到面试邀请' : '已发送面试邀请'}</Text>
      )}
    </Plate>
  ),

  refusal: ({ isOwn }) => (
    <Plate>
      <Text style={look.body}>{isOwn ? '您已拒绝发送简历' : '对方拒绝发送简历'}</Text>
    </Plate>
  ),

  place: ({ card: { firm_name, address, lng, lat } }) => (
    <Plate onPress={() => NavigationService.navigate('AdvertiseSeekMap', { lng, lat, address: address || '位置' })}>
      <Cut lines={2} style={look.cardTitle}>
        {firm_name}
      </Cut>
      <Place>{address}</Place>
    </Plate>
  ),
}

const Plate = ({ onPress, children }: { onPress?(): void; children: ReactNode }) =>
  onPress ? (
    <Pressable role="link" style={cardLook.column} onPress={() => onPress()}>
      {children}
    </Pressable>
  ) : (
    <View style={cardLook.column}>{children}</View>
  )

const Head = ({ title, state }: { title: string; state?: string }) => (
  <Line>
    <Cut style={look.cardTitle}>{title}</Cut>
    <Gap />
    <Text style={look.hint}>{state}</Text>
  </Line>
)

const ResumeSign = () => <Icon picture="/MoxAdvertise/home/sfxx.png" width={40} />

const Place = ({ children }: { children?: string }) => (
  <Line>
    <Icon picture="/MoxAdvertise/home/wz.png" width={28} />
    <Cut lines={2}>{children}</Cut>
  </Line>
)

const styles = StyleSheet.create({
  logo: { width: SW(80), height: SW(80), borderRadius: SW(12) },
  answers: { justifyContent: 'flex-end', columnGap: SW(20) },
  money: { flexShrink: 0, maxWidth: '50%', color: color.orange },
})
