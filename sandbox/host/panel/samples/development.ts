import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  ContactNotePage: 'id=1005',
  ContactPage: 'id=1005',
  CoreChecks: '',
  KitPage: '',
  PeoplePage: '',
  PeopleStorePage: '',
  PersonPage: 'id=1005',
  PictureHeadPage: '',
  RewardVideosPage: '',
  TabListsPage: '',
}
