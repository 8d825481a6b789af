import { useRef } from 'react'
import { quietly } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { confirm } from '@/components/dialogs/confirm'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { rowsOf } from '@/hooks/rows'
import type { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { askFor } from '@/router/screens'
import { isOne, isSame, type Id } from '@/utils/values'
import { knownOf, type CompanyKind, type Form, type Registered } from './registration'

interface Taken {
  is_exist?: Id
  msg?: string
  phone?: string
}

/**
 * For the field with an enterprise's name, once it is left: the registry fills in what it knows of a new name, and who has
 * that name already is told. Neither holds anybody up.
 */
export function useNameCheck({
  form,
  change,
}: Pick<ReturnType<typeof useEditForm<Form, never, never>>, 'form' | 'change'>) {
  const screen = useScreen()
  const checked = useRef<string>(undefined)

  async function check(name: string) {
    const [registry, kinds, taken] = await Promise.all([
      quietly(() => RecruitmentApi.getApiFirmInfo<Registered | never[]>({ keyword: name })),
      quietly(() => RecruitmentApi.companyQuality<CompanyKind[]>({ type: 2 })),
      quietly(() => RecruitmentApi.checkFirmName<Taken | null>({ firm_name: name })),
    ])
    if (registry?.code === 200 && registry.data && !Array.isArray(registry.data)) {
      const known = Object.entries(knownOf(registry.data, kinds ? rowsOf(kinds) : []))
      // What was typed meanwhile counts more.
      change((now) => {
        const unchanged = known.filter(([field]) => isSame(now[field as keyof Form], form[field as keyof Form]))
        return Object.fromEntries(unchanged)
      })
    }
    const { is_exist, msg, phone } = taken?.data ?? {}
    if (!isOne(is_exist)) return
    if (await confirm(msg, { cancleText: '稍后联系', sureText: '立即联系' })) playReallyCall(phone)
  }

  return () => {
    const name = form.company_name.trim()
    if (!name || name === (checked.current ?? form.onFile.company_name)) return
    checked.current = name
    void askFor(screen, () => check(name))
  }
}
