import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  JobDetailMain: () => import('@/page/job/slide/JobDetailMain'),
  PositionTypeChooser: () => import('@/page/job/choose/PositionTypeChooser'),
  SeekerJobIndex: () => import('@/page/job/home/SeekerJobIndex'),
  ShareView: () => import('@/page/job/share/ShareView'),
}
