import type { screens } from '@/page/growth/screens'
import { type ScreenSamples, screen } from '../ScreenSample'

export const samples: ScreenSamples<typeof screens> = {
  GrowthRegistryToAction: screen('注册意向'),
  GrowthRegistryToSilentUsers: screen('召回意向'),
  GrowthRegistryToStudents: screen('学生注册意向'),
  GrowthRegistryToVipAction: screen('注册意向与会员'),
}
