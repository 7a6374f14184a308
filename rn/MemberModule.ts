import { registerScreens } from '@/core/page/registerScreens'
import { screens as member } from '@/page/member/screens'

registerScreens(member)
