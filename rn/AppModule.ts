import { registerScreens } from '@/core/page/registerScreens'

registerScreens({
  MainFeedListV7: () => import('@/page/content/feed/home/MainFeedListV7'),
})
