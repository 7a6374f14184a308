import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  ContactDetail: () => import('@/page/profile/page/ContactDetailPage'),
  EditWorkExp: () => import('@/page/profile/edit/work/EditWorkExp'),
  MajorV2: () => import('@/page/profile/edit/profession/MajorV2'),
  ProfessionPickerPage: () => import('@/page/profile/edit/profession/ProfessionPickerPage'),
  SubMajorTagsPage: () => import('@/page/profile/edit/profession/SubMajorTagsPage'),
}
