/*
 * Maps the names of the profile screens to functions that load their modules. A module is fetched
 * and run only when its function is called, so building this map pulls in no page code. The keys
 * are the names by which other code navigates: the settings pages pass 'ContactShield' or
 * 'HiddenPostsPage' to screenRoute, so renaming a key means changing those callers too.
 */
import type { Screens } from '@/core/page/registerScreens'

/**
 * A key need not match its module: ContactDetail loads ContactDetailPage.
 */
export const screens: Screens = {
  AccessLimit: () => import('@/page/profile/limit/AccessLimit'),
  AccountSettings: () => import('@/page/profile/settings/AccountSettings'),
  ContactDetail: () => import('@/page/profile/page/ContactDetailPage'),
  ContactShield: () => import('@/page/profile/settings/ContactShield'),
  CreateSchoolEntry: () => import('@/page/profile/edit/suggest/CreateSchoolEntry'),
  DefaultHomePage: () => import('@/page/profile/settings/DefaultHomePage'),
  EditEduExp: () => import('@/page/profile/edit/education/EditEduExp'),
  EditWorkExp: () => import('@/page/profile/edit/work/EditWorkExp'),
  HiddenPostsPage: () => import('@/page/profile/settings/HiddenPostsPage'),
  MajorV2: () => import('@/page/profile/edit/profession/MajorV2'),
  MinePage: () => import('@/page/profile/me/MinePage'),
  ProfessionPickerPage: () => import('@/page/profile/edit/profession/ProfessionPickerPage'),
  ProfilePrivacyPage: () => import('@/page/profile/settings/ProfilePrivacyPage'),
  ProfileSugPage: () => import('@/page/profile/edit/suggest/ProfileSugPage'),
  SchoolSugPage: () => import('@/page/profile/edit/suggest/SchoolSugPage'),
  SelectTag: () => import('@/page/profile/edit/tag/SelectTag'),
  SelectTagNew: () => import('@/page/profile/edit/tag/SelectTagNew'),
  SelectTagProfile: () => import('@/page/profile/edit/tag/SelectTagProfile'),
  SubMajorTagsPage: () => import('@/page/profile/edit/profession/SubMajorTagsPage'),
  VisitorSettingsPage: () => import('@/page/profile/settings/VisitorSettingsPage'),
}
