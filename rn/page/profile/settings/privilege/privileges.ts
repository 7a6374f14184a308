/*
 * Holds the contents of the privilege page as plain data: the four signs in its header and the
 * groups of switches and links below them. The order of the lists is the order on the screen, and
 * `type` tells the two kinds of entry apart.
 */
import type { IconKind } from '@/components/icon/iconPictures'
import type { settingCourses } from '@/page/person/settings/settingCourses'

export const categories: readonly { icon: IconKind; text: string }[] = [
  { icon: 'face', text: '个性主页' },
  { icon: 'lock', text: '隐私特权' },
  { icon: 'link', text: '极速人脉' },
  { icon: 'bell', text: '小广播' },
]

interface Entry {
  title: string
  /** The name of its record. */
  ping: string
}

interface SwitchEntry extends Entry {
  type: 'switch'
  /**
   * `rec_co_exco` is left out: ColleagueSwitch reads it with 2 as the second argument of isOn,
   * while the privilege page calls isOn without one.
   */
  actionKey: Exclude<keyof typeof settingCourses, 'rec_co_exco'>
}

interface LinkEntry extends Entry {
  /**
   * Declared as undefined so that a test of `type` narrows the union, and optional so that links
   * can leave it out.
   */
  type?: undefined
  actionKey: 'personal_homepage_style' | 'one_centence'
}

/** A setting that comes with a membership. */
export type PrivilegeSettingItem = SwitchEntry | LinkEntry

const settings = 'member_privilege_setting.settings'

export const groups: readonly { title: string; items: readonly PrivilegeSettingItem[] }[] = [
  {
    title: '个性主页',
    items: [{ title: '个人主页背景', actionKey: 'personal_homepage_style', ping: `${settings}.homepage` }],
  },
  {
    title: '隐私特权',
    items: [
      { title: '隐身访问他人主页', type: 'switch', actionKey: 'anonymous_visit', ping: `${settings}.hiden` },
      { title: '隐藏活跃状态', type: 'switch', actionKey: 'hide_online_time', ping: `${settings}.hide_active` },
      {
        title: '不允许通过手机号搜索到我',
        type: 'switch',
        actionKey: 'no_mb_search',
        ping: `${settings}.no_phone_search`,
      },
      { title: '查看他人活跃状态', type: 'switch', actionKey: 'show_online_time', ping: `${settings}.view_activity` },
    ],
  },
  {
    title: '曝光与联系',
    items: [
      { title: '专享小广播增加曝光', actionKey: 'one_centence', ping: `${settings}.radio` },
      { title: '允许他人免费极速联系我', type: 'switch', actionKey: 'openlink_status', ping: `${settings}.free_im` },
    ],
  },
]
