/*
 * Registers the screens of three areas on import: member, then growth, then ad.
 */
import { registerScreens } from '@/core/page/registerScreens'
import { screens as ad } from '@/page/ad/screens'
import { screens as growth } from '@/page/growth/screens'
import { screens as member } from '@/page/member/screens'

registerScreens(member)
registerScreens(growth)
registerScreens(ad)
