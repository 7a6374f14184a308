/*
 * Asks the server to save, tells the news and closes the page.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { WebPages } from './WebButton'

const pages: WebPages = {
  EditCooperation: [
    {
      text: '保存',
      ask: () => 'sdk/profile/cooperation_sample',
      tell: () => ({ action: 'profile_showcase_update', data: {} }),
      // `pressButton` opens nothing for an empty string, so only `contact_detail` leads on.
      open: ({ source }) =>
        source === 'contact_detail' ? screenRoute('ProfileCooperationList', { from: 'cooperation_edit' }) : '',
    },
  ],
}

export default pages
