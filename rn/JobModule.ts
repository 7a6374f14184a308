import { registerScreens } from '@/core/page/registerScreens'
import { screens as job } from '@/page/job/screens'
import { screens as recruit } from '@/page/recruit/screens'

registerScreens(job)
registerScreens(recruit)
// A feed by its looks, but the host opens it from this bundle.
registerScreens({ WorkplaceHelpPage: () => import('@/page/content/feed/pages/help/WorkplaceHelpPage') })
