import { registerScreens } from '@/core/page/registerScreens'
import { screens as job } from '@/page/job/screens'
import { screens as recruit } from '@/page/recruit/screens'

registerScreens(job)
registerScreens(recruit)
