import { registerFixedScreens } from '@/core/page/registerScreens'

registerFixedScreens('AdModule', {
  AdIncentiveVideo: () => import('@/page/ad/video/AdIncentiveVideo'),
  AlumniCirclePage: () => import('@/page/content/circle/alumni/AlumniCirclePage'),
  MemberIncentiveVideo: () => import('@/page/ad/video/MemberIncentiveVideo'),
})
