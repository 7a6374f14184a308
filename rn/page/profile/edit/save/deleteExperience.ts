import { readRoute } from '@/core/config/routeFields'
import { broadcastOf } from '@/core/events/broadcastOf'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { EduExp } from '@/core/member/EduExp'
import type { WorkExp } from '@/core/member/WorkExp'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { broadcastExpChange } from '@/page/person/editExperience'
import { type ExpKind, postUpdateBg, updateCodes } from '@/page/person/postUpdateBg'

const route = record({ fr: text })

/** What web pages listen for, beside the change that all pages hear. */
const workExpUpdated = broadcastOf<object>({ action: 'broadcast_process_workExp_update' })
export const eduExpUpdated = broadcastOf<{ fr: string }>({ action: 'broadcast_process_EduExp_update' })

interface Deletion {
  kind: ExpKind
  exp: WorkExp | EduExp
  context: Pick<PageContextValue, 'req' | 'auth_info'>
  pingExtra?: object
  /** The skills that went with it are of interest to others. */
  tellTags?: () => void
}

/** Deletes a job or studies. Answers whether they are gone; else the member has been told why. */
export async function deleteExperience({ kind, exp, context, pingExtra, tellTags }: Deletion) {
  const request = postUpdateBg({
    t: updateCodes[kind].delete,
    infos: exp,
    context,
    key: 'delete',
    event_name: kind === 'work' ? 'profile_work_exp_delete' : 'profile_edu_exp_delete',
    pingExtra,
  })
  try {
    const { user } = await showProgressWithDefaultTips(request)
    if (user) KeltoNative.updateMyInfo?.(user, true)
  } catch (error) {
    toast_error_handler(error)
    return false
  }
  if (exp.tags?.length) tellTags?.()
  toast(kind === 'work' ? '删除工作经历成功' : '删除教育经历成功')
  broadcastExpChange({ id: exp.id, isWork: kind === 'work', isDelete: true })
  if (kind === 'work') workExpUpdated.send({})
  else eduExpUpdated.send({ fr: readRoute(context.req, route).fr ?? '' })
  return true
}
