import { AppConfig } from '@/core/config/AppConfig'
import { broadcastOf } from '@/core/events/broadcastOf'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { kel_get } from '@/core/request/kel_get'
import { getResourceUri } from '@/core/share/getResourceUri'
import job from '@/resource/profile/showcase/job.png'

/** The web page of the resume has taken a file. */
export const resumeUploaded = broadcastOf({ action: 'adr_resume_file_upload_success' })

interface Asked {
  fr?: string
  /** Callers hand it over; every request carries it anyway. */
  auth_info?: object
  [field: string]: unknown
}

/** Whether the member may be led to upload a resume now. The server counts how often that was done. */
export const getGoAttachedResumeFrequencyControl = ({ fr, auth_info, ...fields }: Asked): Promise<object> =>
  kel_get('job/v3/attach_cv_guide_show', { fr, ...fields }).catch(() => ({}))

/** Opens the page on which a resume is uploaded. */
export const goUploadAttachedResume = ({ from, ...fields }: { from?: string; [field: string]: unknown }) =>
  openNodePage('profile/my_resume_edit', { from, sign: 'v1', ...fields }, { title: '附件简历', flag: false, data: '' })

/** Where an assistant helps who looks for work. */
export const jumpModuleList = [
  {
    icon: getResourceUri({ url: job }),
    title: '优化附件简历',
    describe: '梳理简历，突出核心优势，精准匹配目标岗位',
    url: `${AppConfig.node}profile/attach_resume_rewriting_assistant`,
    pingKey: 'ai_seeker.attached_cv_assistant.click',
  },
] as const
