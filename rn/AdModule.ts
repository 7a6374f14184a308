/*
 * Registers the screens of `AdModule` by name. Each name has a function that imports its screen,
 * so the screen's code is asked for when that function is called, not when this module runs. The
 * screens come from several areas, not from the ad folder alone.
 */
import { registerFixedScreens } from '@/core/page/registerScreens'

registerFixedScreens('AdModule', {
  AdIncentiveVideo: () => import('@/page/ad/video/AdIncentiveVideo'),
  AlumniCirclePage: () => import('@/page/content/circle/alumni/AlumniCirclePage'),
  GrowthRegistryToAction: () => import('@/page/growth/intent/GrowthRegistryToAction'),
  GrowthRegistryToSilentUsers: () => import('@/page/growth/intent/GrowthRegistryToSilentUsers'),
  GrowthRegistryToStudents: () => import('@/page/growth/intent/GrowthRegistryToStudents'),
  GrowthRegistryToVipAction: () => import('@/page/growth/intent/GrowthRegistryToVipAction'),
  MemberIncentiveVideo: () => import('@/page/ad/video/MemberIncentiveVideo'),
})
