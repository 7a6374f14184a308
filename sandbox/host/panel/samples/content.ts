import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  MainFeedListV7: '',
  ContentSharePanelPage: 'type=feed&id=51301&transparent=1&animation_disabled=1',
  FeedDetailPage: 'id=51301',
}
