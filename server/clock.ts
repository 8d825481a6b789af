let ahead = 0

/** The region's time, which a test can move. */
export const now = () => Date.now() + ahead

export const setClock = (time: number) => {
  ahead = time - Date.now()
}
