/*
 * Lists the host's own screens by name and registers them as soon as the module is imported. Each
 * entry is a function around a dynamic import, so a screen's code is not loaded until that
 * function is called.
 */
import { registerScreens, type Screens } from '@/core/page/registerScreens'

/** Screens of the development host itself. No bundle of the product carries them. */
export const screens = {
  ContactNotePage: () => import('./checks/ContactNotePage'),
  ContactPage: () => import('./checks/ContactPage'),
  CoreChecks: () => import('./checks/CoreChecks'),
  KitPage: () => import('./kit/KitPage'),
  PeoplePage: () => import('./checks/PeoplePage'),
  PeopleStorePage: () => import('./checks/PeopleStorePage'),
  PersonPage: () => import('./checks/PersonPage'),
  PictureHeadPage: () => import('./kit/PictureHeadPage'),
  RewardVideosPage: () => import('./checks/RewardVideosPage'),
  TabListsPage: () => import('./kit/TabListsPage'),
} satisfies Screens

registerScreens(screens)
