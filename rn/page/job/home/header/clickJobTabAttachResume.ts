import { kt_get } from '@/core/request/kt_get'

/** Tells that somebody who looks for work has opened the entry for a résumé as a file. */
export const clickJobTabAttachResume = () => kt_get('job/v3/job_tab/click_attach_file').then(undefined, () => undefined)
