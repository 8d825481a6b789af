/** The `type` of both screens: what follows once the face is recorded. */
export const FaceCheckReturn = { close: 1, closeWithForm: 2, callBack: 3 } as const
