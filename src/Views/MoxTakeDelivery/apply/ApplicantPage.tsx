import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { FailedView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { card } from '@/components/cards/listing'
import { PageGround } from '@/components/media/Picture'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { visit } from '@/hooks/visit'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'

interface Applicant {
  is_auth: Id
  user_name: string
  user_card: string
  phone: string
}

const loadApplicant = () => CommonApi.authIdentityInfo<Applicant>()

/** The screen of an application, written or read: who applies stays above it, and is led to prove their name. */
export function ApplicantPage({ title, children }: { title: string; children: ReactNode }) {
  const { isOnTop } = useScreen()
  const { data, state, page, reload } = useLoad(async () => {
    const answer = await loadApplicant()
    if (answer.code !== 200 || isOne(answer.data?.is_auth) || !isOnTop()) return answer
    await visit(() => NavigationService.navigate('Certification'))
    return loadApplicant()
  }, [isOnTop])
  const isProved = isOne(data.is_auth)
  const { user_name, user_card, phone }: Partial<Applicant> = isProved ? data : {}

  return (
    <View style={CommonStyles.container}>
      <PageGround picture="/MoxTakeDelivery/Apply/submitBg.png" height={380} />
      <PageHeader navTitle={title} showLeftBtn type={1} />
      <Text role="heading" style={[look.heading, styles.heading]}>
        实名认证信息
      </Text>
      <View style={styles.card}>
        {state === 'failed' ? (
          <FailedView isSmall {...page} />
        ) : (
          <>
            <Text style={look.body}>姓名：{user_name}</Text>
            <Text style={look.body}>身份证号：{user_card}</Text>
            <Text style={look.body}>联系电话：{phone}</Text>
            {state === 'ready' && !isProved && (
              <SmallButton style={styles.certify} onPress={reload}>
                <Text style={look.link}>去实名认证</Text>
              </SmallButton>
            )}
          </>
        )}
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: SW(30), marginTop: SH(10), color: color.white },
  card: {
    justifyContent: 'center',
    gap: SH(16),
    minHeight: SH(210),
    marginHorizontal: SW(30),
    marginVertical: SH(20),
    padding: SW(30),
    backgroundColor: color.white,
    ...card.raised,
  },
  certify: { position: 'absolute', right: SW(30) },
})
