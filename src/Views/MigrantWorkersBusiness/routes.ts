import { screen } from '../../router/routes'

export const MigrantWorkersBusinessRouter = {
  MWToBHome: screen(() => import('./Page/MWToBHome'), { bottomMenuType: 'MWToBBottomData', statusBarType: 2 }),
}
