import { useRef, useState } from 'react'
import { answerOf, tellFailure } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { useCountdown } from '@/hooks/useCountdown'
import { toast } from '@/platform/overlays'
import { checkPhone } from '@/utils/validators'

/** From "60s" to the end of "0s". */
const PAUSE_MS = 61_000

/** Tells the user what is wrong with the number. */
export function checkValidate(phone: string) {
  if (checkPhone(phone)) return true
  toast(phone ? '请输入有效的手机号' : '请输入手机号')
  return false
}

interface Options {
  /** Without it the server alone judges the number. */
  check?(phone: string): boolean
  onAnswer?(isSent: boolean): void
}

/** The button that has a code sent to a phone, and then counts down until it may do so again. */
export function useSmsCode(phone: string, { check, onAnswer }: Options = {}) {
  const [deadline, setDeadline] = useState(0)
  const seconds = useCountdown(deadline)
  const request = useRef<object>(undefined)

  async function send() {
    if (request.current || seconds) return toast('验证码发送中，请勿重复点击！')
    if (check?.(phone) === false) return
    const mine = (request.current = answerOf(CommonApi.sendPhoneSms({ phone })))
    const answer = await mine
    if (request.current !== mine) return
    request.current = undefined
    const isSent = answer?.code === 200
    onAnswer?.(isSent)
    if (!isSent) return tellFailure(answer)
    toast('已发送，请注意查收！')
    setDeadline(Date.now() + PAUSE_MS)
  }

  return {
    label: seconds ? `${seconds - 1}s` : deadline ? '重新获取' : '获取验证码',
    isCounting: seconds > 0,
    send: () => void send(),
    /** As if no code had been asked for. */
    reset() {
      request.current = undefined
      setDeadline(0)
    },
  }
}

export type SmsCode = ReturnType<typeof useSmsCode>
