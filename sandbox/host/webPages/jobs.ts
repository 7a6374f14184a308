/*
 * Gives job and resume pages their buttons. All but the slide list ask their server first, and
 * what is told goes out only after an ok reply.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { WebPages } from './WebButton'

/**
 * Shared by three pages; the first spreads it to add `stays`, the other two close after it.
 */
const upload = {
  text: '上传附件简历',
  ask: () => 'profile/my_resume_edit/upload',
  tell: () => ({ action: 'adr_resume_file_upload_success', data: {} }),
}

/**
 * `profile/my_resume_edit` also begins with `profile/my_resume`. The lookup takes the longest
 * match, so the edit page still gets the button that closes.
 */
const pages: WebPages = {
  'profile/my_resume': [{ ...upload, stays: true }],
  'profile/my_resume_edit': [upload],
  resume: [upload],
  'jobs/b/resume_filter': [{ text: '开启简历过滤', ask: ({ ejid }) => `jobs/b/resume_filter/open?ejid=${ejid}` }],
  'jobs/c/privacy': [
    {
      text: '屏蔽一家公司',
      ask: () => 'jobs/c/privacy/shield',
      tell: () => ({ action: 'privacy_get_privacy_setting', data: {} }),
      stays: true,
    },
  ],
  'jobs/c/anti_harassment': [
    {
      text: '添加一项设置',
      ask: () => 'jobs/c/anti_harassment/add',
      tell: () => ({ action: 'anti_harassment_settings_update', data: {} }),
      stays: true,
    },
  ],
  'jobs/recommendation/c_index': [
    {
      text: '逐个看机会',
      open: () =>
        screenRoute('JobDetailSlideList', {
          slideListPlus: true,
          ejid: 'job-62008',
          fr: 'jobs_recommendation_find_job',
        }),
      stays: true,
    },
  ],
}

export default pages
