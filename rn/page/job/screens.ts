import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  PositionTypeChooser: () => import('@/page/job/choose/PositionTypeChooser'),
}
