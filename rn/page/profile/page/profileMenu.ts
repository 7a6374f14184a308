import type { BarMenuOption } from '@/components/bar/OptionsMenu'
import type { ProfileBasicData } from '@/page/profile/data/ProfileBasicData'
import { Profile_open } from '@/page/profile/open/Profile_open'

/** What the title bar's menu offers: on the own page what concerns it, on another's what two members do to one another. */
export function profileMenu(data?: ProfileBasicData): BarMenuOption[] {
  if (!data || data.isPreview) return []
  if (!data.isMe) return [{ title: '权限设置', callback: () => Profile_open.openSetPermissionPage(data, 'menu') }]
  return [
    { title: '预览我的主页', callback: () => Profile_open.previewMyProfile(data) },
    { title: '修改主页背景', callback: () => Profile_open.openChangeSkin(data) },
    { title: '我的二维码', callback: () => Profile_open.openMyQrCode(data) },
  ]
}
