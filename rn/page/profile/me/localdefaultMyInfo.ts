import { screenRoute } from '@/core/navigation/screenRoute'
import type { MineRecord } from '@/page/profile/me/MineRecord'

/** The ways to what the member looks for in a job. */
export const mockJobItems = [
  { key: 'card_items_preference_info', title: '求职意向', url: screenRoute('SetHunting') },
  { key: 'card_items_hunting_status', title: '求职状态', url: screenRoute('JobHuntingStatus') },
]

/** Stands for an ad that did not come. */
export const defaultAdsVideoInfo = { error_msg: 'no ad' }

/** What stands in the tab before the server has ever answered. */
export const localdefaultMyInfo: MineRecord = {
  card_items: [
    [
      { key: 'card_items_visitor_setting', title: '访客设置', url: screenRoute('VisitorSettingsPage') },
      { key: 'card_items_privacy', title: '隐私设置', url: screenRoute('ProfilePrivacyPage') },
      { key: 'card_items_setting', title: '设置', url: screenRoute('AccountSettings') },
    ],
    mockJobItems,
  ],
}
