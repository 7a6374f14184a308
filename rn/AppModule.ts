/*
 * Registers the home feed, the one screen of `AppModule`, imported on demand.
 */
import { registerFixedScreens } from '@/core/page/registerScreens'

registerFixedScreens('AppModule', {
  MainFeedListV7: () => import('@/page/content/feed/home/MainFeedListV7'),
})
