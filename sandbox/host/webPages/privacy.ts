/*
 * Makes one button for each entry of `work_content_limit_options`, so a new option appears here by
 * itself. The same `dist` goes to the server and into the news.
 */
import { work_content_limit_options } from '@/page/profile/settings/workContentLimits'
import type { WebPages } from './WebButton'

const pages: WebPages = {
  'user_conf/privacy_profile': work_content_limit_options.map(({ text, dist }) => ({
    text,
    ask: () => `user_conf/set_profile_dist?profile_dist=${dist}`,
    tell: () => ({ action: 'broadcast_update_user_conf', data: { profile_dist: dist } }),
  })),
  'user_conf/profile_invisible_setting': [
    {
      text: '关闭隐身模式',
      ask: () => 'user_conf/end_invisible_visits',
      tell: () => ({ action: 'broadcast_update_user_conf', data: { anonymous_visit: 0 } }),
    },
  ],
}

export default pages
