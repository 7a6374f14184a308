import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  ContactDetail: 'uid=1005&dstu=1005',
  EditWorkExp: 'id=10011&from=ContactDetail_profile_new',
  MajorV2: 'select_professionid=01,0102&select_majorid=101',
  ProfessionPickerPage: 'select_professionid=01,0102',
  SubMajorTagsPage: 'workExpId=10011&company=白塔咨询',
}
