/*
 * Ties the names of the company screens to the modules that hold them. The table only describes
 * how to load each one, as the imports sit inside functions and run when a screen is asked for.
 * `CompanyIndex` is not in the table, because it is registered by a function of its own.
 */
import { AppRegistry } from 'react-native'
import { lazyPage } from '@/core/page/lazyPage'
import { outerPageWrapper } from '@/core/page/outerPageWrapper'
import type { Screens } from '@/core/page/registerScreens'
import { rootWrapper } from '@/core/page/rootWrapper'

/**
 * The key is the name under which a screen is opened, and need not match its module. `satisfies`
 * checks the table and still keeps the exact keys in its type.
 */
export const screens = {
  AwesomeSharePage: () => import('@/page/company/board/AwesomeSharePage'),
  BprofileRankRule: () => import('@/page/company/board/BprofileRankRule'),
  // `ConcernCards` opens the company space by this key, so renaming it breaks that link.
  CompanyDetailPage: () => import('@/page/company/space/CompanyMiddlePage'),
  CompanyJobSearchPage: () => import('@/page/company/job/CompanyJobSearchPage'),
  CompanyMilestonePage: () => import('@/page/company/content/CompanyMilestonePage'),
  CompanyPickContentPage: () => import('@/page/company/content/CompanyPickContentPage'),
  CompanyRatingEditor: () => import('@/page/company/review/edit/CompanyRatingEditor'),
  CompanyRatingList: () => import('@/page/company/review/CompanyRatingList'),
  CompanyRedirectSwitch: () => import('@/page/company/home/CompanyRedirectSwitch'),
  EmployeePointsRankPage: () => import('@/page/company/board/EmployeePointsRankPage'),
  HotCompanyPage: () => import('@/page/company/space/HotCompanyPage'),
  MyFollowCompanyPage: () => import('@/page/company/space/MyFollowCompanyPage'),
  MyRatingsPage: () => import('@/page/company/review/MyRatingsPage'),
  SimilarCompanyPage: () => import('@/page/company/space/SimilarCompanyPage'),
} satisfies Screens

/** The host expects one more layer around the home of a company than around all other screens. */
export function registerCompanyIndex() {
  const Home = lazyPage(() => import('@/page/company/home/CompanyIndex'))
  // Built once, outside the function given to `registerComponent`, so that the provider returns
  // the same component however often it is called.
  const CompanyIndex = outerPageWrapper(rootWrapper(Home, 'CompanyIndex'))
  AppRegistry.registerComponent('CompanyIndex', () => CompanyIndex)
}
