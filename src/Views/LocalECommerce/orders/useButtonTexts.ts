import { useEffect } from 'react'
import { answerOf } from '@/api/client/ApiClient'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ButtonTexts } from '@/store/ButtonTexts'

let isLoaded = false

/** The server's captions for the buttons of goods orders, once in a run. Until they are here the buttons show their own. */
export const useButtonTexts = () => useEffect(() => void load(), [])

async function load() {
  if (isLoaded) return
  const answer = await answerOf(GoodsOrderApi.getButtonName<{ data: Record<string, string> }>())
  if (answer?.code !== 200) return
  isLoaded = true
  ButtonTexts.setButtonTexts(answer.data?.data)
}
