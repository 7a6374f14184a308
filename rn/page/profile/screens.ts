import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  AccessLimit: () => import('@/page/profile/limit/AccessLimit'),
  ContactDetail: () => import('@/page/profile/page/ContactDetailPage'),
  CreateSchoolEntry: () => import('@/page/profile/edit/suggest/CreateSchoolEntry'),
  EditEduExp: () => import('@/page/profile/edit/education/EditEduExp'),
  EditWorkExp: () => import('@/page/profile/edit/work/EditWorkExp'),
  MajorV2: () => import('@/page/profile/edit/profession/MajorV2'),
  MinePage: () => import('@/page/profile/me/MinePage'),
  ProfessionPickerPage: () => import('@/page/profile/edit/profession/ProfessionPickerPage'),
  ProfileSugPage: () => import('@/page/profile/edit/suggest/ProfileSugPage'),
  SchoolSugPage: () => import('@/page/profile/edit/suggest/SchoolSugPage'),
  SelectTag: () => import('@/page/profile/edit/tag/SelectTag'),
  SelectTagNew: () => import('@/page/profile/edit/tag/SelectTagNew'),
  SelectTagProfile: () => import('@/page/profile/edit/tag/SelectTagProfile'),
  SubMajorTagsPage: () => import('@/page/profile/edit/profession/SubMajorTagsPage'),
}
