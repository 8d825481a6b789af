let ahead = Number(process.env.TOWN_AHEAD ?? 0)

/** The region's time. A test can move it, or open the town at a time of its choice: all records count from that. */
export const now = () => Date.now() + ahead

export const secondsUntil = (time: number) => Math.max(0, Math.ceil((time - now()) / 1000))

export function setClock(time: number) {
  ahead = time - Date.now()
  catchUp()
}

const agenda = new Set<{ time: number; deed(): void }>()

/** No timer would notice that the clock was moved: what is due is done before the next request is answered. */
export const schedule = (time: number, deed: () => void) => void agenda.add({ time, deed })

export function catchUp() {
  for (const entry of [...agenda].filter(({ time }) => time <= now()).sort((a, b) => a.time - b.time)) {
    agenda.delete(entry)
    entry.deed()
  }
}
