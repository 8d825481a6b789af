import { screen } from '@/router/routes'

export const MigrantWorkersBusinessRouter = {
  MWToBHome: screen(() => import('./home/MWToBHome'), { bottomMenuType: 'MWToBBottomData', statusBarType: 2 }),
}
