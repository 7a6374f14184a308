import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  MainFeedListV7: '',
  FeedDetailPage: 'id=51301',
}
