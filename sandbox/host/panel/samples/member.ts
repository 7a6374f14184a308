import type { screens } from '@/page/member/screens'
import { type ScreenSamples, screen } from '../ScreenSample'

const overCaller = 'animation_disabled=1&transparent=1'

export const samples: ScreenSamples<typeof screens> = {
  MemberPayPop: screen('开通会员', {
    VIP会员: `target_mem_id=3&${overCaller}`,
    商务会员: `target_mem_id=2&${overCaller}`,
  }),
}
