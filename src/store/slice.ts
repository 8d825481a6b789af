/**
 * A reducer from one function per action type, each giving the fields that change. Nothing is frozen and nothing is
 * copied deeper than that: screens read the records as the server sent them, and a few change them in place.
 */
export const slice =
  <State extends object, Cases extends object>(initial: State, cases: Cases) =>
  (state: State = initial, action: { type: string; data?: unknown }): State => {
    const change = cases[action.type as keyof Cases] as ((state: State, data: unknown) => Partial<State>) | undefined
    return change ? { ...state, ...change(state, action.data) } : state
  }
