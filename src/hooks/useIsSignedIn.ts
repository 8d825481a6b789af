import { useAppState } from '@/store/useAppState'

/** For what guests don't ask the server: its refusal would put the login in the screen's place. */
export const useIsSignedIn = () => useAppState(({ LoginReducer }) => !!LoginReducer.appUserInfo?.user_token)
