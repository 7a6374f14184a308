/*
 * Gives two invitation pages one button each, which asks the demo API and tells other pages
 * nothing.
 */
import type { WebPages } from './WebButton'

const pages: WebPages = {
  'n/growth/m/activity/alumnus-fission/invite': [
    { text: '邀请到一位校友', ask: () => 'n/growth/api/activity/alumnus-fission/invited' },
  ],
  'n/growth/m/activity/alumnus-fission/certify': [
    { text: '完成认证', ask: () => 'n/growth/api/activity/alumnus-fission/certified' },
  ],
}

export default pages
