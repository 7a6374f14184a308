import { AppRegistry } from 'react-native'
import { lazyPage } from '@/core/page/lazyPage'
import { outerPageWrapper } from '@/core/page/outerPageWrapper'
import { rootWrapper } from '@/core/page/rootWrapper'

/** The host expects one more layer around this screen than around all others. */
export function registerCompanyIndex() {
  const Home = lazyPage(() => import('@/page/company/home/CompanyIndex'))
  const CompanyIndex = outerPageWrapper(rootWrapper(Home, 'CompanyIndex'))
  AppRegistry.registerComponent('CompanyIndex', () => CompanyIndex)
}
