import { registerFixedScreens } from '@/core/page/registerScreens'

registerFixedScreens('AdModule', {
  AdIncentiveVideo: () => import('@/page/ad/video/AdIncentiveVideo'),
  MemberIncentiveVideo: () => import('@/page/ad/video/MemberIncentiveVideo'),
})
