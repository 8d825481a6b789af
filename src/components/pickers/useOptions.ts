import { quietly } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { rowsOf } from '@/hooks/rows'
import { useAction } from '@/hooks/useAction'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useRows, type LoadOptions } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'

type Load<Option> = () => Promise<Answer<Option[]>>

/** One of the server's lists, for a form. It leads guests to the login, but nobody who may have begun to write. */
export function useOptionRows<Option extends object>(
  load: Load<Option>,
  options?: Pick<LoadOptions, 'when' | 'onReturn'>,
) {
  const isSignedIn = useIsSignedIn()
  const rows = useRows(() => (isSignedIn ? quietly(load) : load()), [load, isSignedIn], options) // another function is no change
  return { ...rows, load }
}

/**
 * For a choice from one of the server's lists. The list is asked for at once, so that a press need not wait; `choose` is
 * the deed of that press. `subject` tells the user what there is none of, unless `none` says more.
 */
export function useOptions<Option extends object>(
  load: Load<Option>,
  subject: string,
  { none, when }: { none?: string } & Pick<LoadOptions, 'when'> = {},
) {
  return useOptionsOf(useOptionRows(load, { when }), subject, none)
}

/** The same, of `useOptionRows` that are also shown. */
export function useOptionsOf<Option extends object>(
  { data, load }: { data: Option[]; load: Load<Option> },
  subject: string,
  none = `${subject}选择列表为空~`,
) {
  const act = useAction()
  return (choose: (options: Option[]) => Promise<Answer | void>) =>
    act(async () => {
      // A list that is late, has failed or was empty gets another chance.
      const answer = data.length ? undefined : await load()
      if (answer && answer.code !== 200) return answer
      const options = answer ? rowsOf(answer) : data
      if (options.length) return choose(options)
      toast(none)
    })
}
