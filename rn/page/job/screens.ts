import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  JobDetailMain: () => import('@/page/job/slide/JobDetailMain'),
  PositionTypeChooser: () => import('@/page/job/choose/PositionTypeChooser'),
  PublishJobIndustry: () => import('@/page/job/industry/PublishJobIndustry'),
  SeekerJobIndex: () => import('@/page/job/home/SeekerJobIndex'),
  SetHunting: () => import('@/page/job/preference/SetHunting'),
  ShareView: () => import('@/page/job/share/ShareView'),
}
