/*
 * Overlaps two works under the shared mark, one held open by hand and one that fails, and records
 * each showing and hiding.
 */
import { $loading, overlays } from '@/platform/overlays'
import { withWaiting } from './waiting'

test('a waiting mark goes with the last work that needs it, also when one fails', async () => {
  const shown: boolean[] = []
  overlays.loading = (isShown) => shown.push(isShown)
  let end = () => {}
  const long = withWaiting($loading, () => new Promise<void>((resolve) => (end = resolve)))
  await expect(withWaiting($loading, () => Promise.reject(new Error('no')))).rejects.toThrow('no')
  // The count went 1, 2 and back to 1, so nothing is hidden until `end` brings it to 0.
  expect(shown).toEqual([true, true])
  end()
  await long
  expect(shown).toEqual([true, true, false])
})
