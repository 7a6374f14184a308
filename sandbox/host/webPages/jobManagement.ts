/*
 * Leads from the job list to app screens while the page stays open; the upload instead asks its
 * server and closes.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { WebPages } from './WebButton'

/**
 * Returns a function, so the route is built at the press; the page's query is ignored.
 */
const edit = (ejid: string) => () => screenRoute('PublishJobForm', { ejid, fr: 'job_management' })

const pages: WebPages = {
  'jobs/b/job_management_page': [
    { text: '编辑在招的职位', open: edit('job-61014'), stays: true },
    { text: '编辑已关闭的职位', open: edit('job-61009'), stays: true },
    { text: '超级曝光', open: () => screenRoute('superExposureEffect'), stays: true },
  ],
  'jobs/company_recruit_paper': [{ text: '上传授权书', ask: () => 'jobs/company_recruit_paper/uploaded' }],
}

export default pages
