import { screenRoute } from '@/core/navigation/screenRoute'
import type { WebPages } from './WebButton'

const fromList = 'profile_job_showcase'

const pages: WebPages = {
  PublishJobForm: [
    {
      text: '发布一个职位',
      ask: () => 'sdk/jobs/publish_sample',
      tell: ({ source }) => ({
        action: source === fromList ? 'profile_job_showcase_update' : 'profile_showcase_update',
        data: {},
      }),
      open: ({ source }) =>
        source === fromList ? '' : screenRoute('ProfileJobShowCaseList', { isMe: true, isMember: 1 }),
    },
  ],
  EditCooperation: [
    {
      text: '保存',
      ask: () => 'sdk/profile/cooperation_sample',
      tell: () => ({ action: 'profile_showcase_update', data: {} }),
      open: ({ source }) =>
        source === 'contact_detail' ? screenRoute('ProfileCooperationList', { from: 'cooperation_edit' }) : '',
    },
  ],
}

export default pages
