import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  ContactDetail: () => import('@/page/profile/page/ContactDetailPage'),
  EditWorkExp: () => import('@/page/profile/edit/work/EditWorkExp'),
}
