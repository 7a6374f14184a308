/*
 * Titles and opening queries for the panel's own development screens, typed by the screens of
 * ownScreens.
 */
import type { screens } from '../../ownScreens'
import { type ScreenSamples, screen } from '../ScreenSample'

/**
 * The two contact screens and PersonPage share the id 1005.
 */
export const samples: ScreenSamples<typeof screens> = {
  ContactNotePage: screen('联系人备注', 'id=1005'),
  ContactPage: screen('联系人', 'id=1005'),
  CoreChecks: screen('核心服务'),
  KitPage: screen('组件'),
  PeoplePage: screen('分页列表'),
  PeopleStorePage: screen('分页列表（仓库）'),
  PersonPage: screen('单条记录', 'id=1005'),
  PictureHeadPage: screen('图片头部'),
  RewardVideosPage: screen('激励视频的情形'),
  TabListsPage: screen('标签下的列表'),
}
