/*
 * Each button only asks its server; after an ok reply the page closes and no news is told.
 */
import type { WebPages } from './WebButton'

const pages: WebPages = {
  'n/content/mobile/big-company-select': [
    { text: '选择盐粒音画', ask: () => 'n/content/mobile/big-company-select/choose' },
  ],
  'profile/auth': [{ text: '完成学历认证', ask: () => 'profile/auth/certify' }],
}

export default pages
