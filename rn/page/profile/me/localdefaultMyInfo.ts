import { screenRoute } from '@/core/navigation/screenRoute'
import type { MineRecord } from '@/page/profile/me/MineRecord'

/** What stands in the tab before the server has ever answered. */
export const localdefaultMyInfo: MineRecord = {
  card_items: [
    [
      { key: 'card_items_visitor_setting', title: '访客设置', url: screenRoute('VisitorSettingsPage') },
      { key: 'card_items_privacy', title: '隐私设置', url: screenRoute('ProfilePrivacyPage') },
      { key: 'card_items_setting', title: '设置', url: screenRoute('AccountSettings') },
    ],
  ],
}
