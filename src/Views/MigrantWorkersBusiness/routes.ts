import { unbuilt } from '../../router/routes'

export const MigrantWorkersBusinessRouter = {
  MWToBHome: unbuilt({ bottomMenuType: 'MWToBBottomData', statusBarType: 2 }),
}
