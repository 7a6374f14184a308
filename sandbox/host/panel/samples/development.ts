import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  CoreChecks: '',
  KitPage: '',
  PeoplePage: '',
  PersonPage: 'id=1005',
  PictureHeadPage: '',
  RewardVideosPage: '',
  TabListsPage: '',
}
