import { registerScreens } from '@/core/page/registerScreens'
import { screens as ad } from '@/page/ad/screens'
import { screens as growth } from '@/page/growth/screens'

/** The order in which the host expects these. */
const order = [
  'AdIncentiveVideo',
  'AlumniCirclePage',
  'GrowthRegistryToAction',
  'GrowthRegistryToSilentUsers',
  'GrowthRegistryToStudents',
  'GrowthRegistryToVipAction',
  'MemberIncentiveVideo',
]

const screens = Object.entries({ ...ad, ...growth })
screens.sort(([a], [b]) => order.indexOf(a) - order.indexOf(b))
registerScreens(Object.fromEntries(screens))
