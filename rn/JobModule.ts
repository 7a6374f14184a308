import { registerScreens } from '@/core/page/registerScreens'
import { screens as job } from '@/page/job/screens'
import { screens as recruit } from '@/page/recruit/screens'

registerScreens(job)
registerScreens(recruit)
// Feeds by their looks, but the host opens them from this bundle.
registerScreens({
  JobSearchCirclePage: () => import('@/page/content/circle/job/JobSearchCirclePage'),
  WorkplaceHelpPage: () => import('@/page/content/feed/pages/help/WorkplaceHelpPage'),
})
