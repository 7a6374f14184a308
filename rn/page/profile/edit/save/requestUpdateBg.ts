/*
 * Saves one job, as a new one or over the stored one, while progress is shown. After a save it
 * hands the new user to the host and then tells the other pages. All of this runs inside the one
 * promise that the progress display gets, so an error at any step is recorded and ends in null.
 */
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { isNewExp } from '@/core/member/experiences'
import type { WorkExp } from '@/core/member/WorkExp'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { currentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { ping_catch_error } from '@/core/tracking/ping'
import { broadcastExpChange } from '@/page/person/editExperience'
import { postUpdateBg, type UpdateReply, updateCodes } from '@/page/person/postUpdateBg'

interface WorkSave {
  exp: WorkExp
  /** The job before the edit. */
  oldExp?: WorkExp
  context: Pick<PageContextValue, 'req'>
  /** Fields of the form that differ: `set_current` puts the job on the card. */
  requestOptions?: { set_current?: number; [field: string]: unknown }
  /** Names the caller in the records. */
  from?: string
}

/** Saves one job. Answers the reply, nothing when the server has stored nothing, and null after a failure. */
export async function requestUpdateBg({ exp, oldExp = {}, context, requestOptions = {}, from = '' }: WorkSave) {
  // Settled once, before the request, because the update code, the source of the id and the
  // broadcast all depend on it.
  const isNew = isNewExp(exp)
  const save = async () => {
    // The names from before the edit go along beside the new ones; without an old job both are the
    // same. `requestOptions` is spread last, so it wins over the defaults above it.
    const reply = await postUpdateBg({
      t: isNew ? updateCodes.work.add : updateCodes.work.update,
      infos: {
        ...exp,
        origin_company: oldExp.company || exp.company,
        origin_position: oldExp.position || exp.position,
      },
      fields: {
        uid: currentPage.auth_info.u,
        set_current: 0,
        pass_sus: 0,
        no_feed: 1,
        need_intercept: 0,
        need_check_list: toJson([]),
        ...requestOptions,
      },
      context: { ...context, auth_info: currentPage.auth_info },
      key: 'requestUpdateBg',
      event_name: 'profile_work_exp_time_update',
      pingExtra: { jsName: 'requestUpdateBg', from },
    })
    // No user in the reply means that neither host nor pages hear of a change.
    if (!reply.user) return undefined
    KeltoNative.updateMyInfo?.(reply.user, true)
    // A new job gets its id from the server, so it must come from the reply.
    const id = isNew ? reply.update_id : exp.id
    broadcastExpChange({ id, isWork: true, isNew, set_current: Boolean(requestOptions.set_current) })
    return reply
  }
  return showProgressWithDefaultTips<UpdateReply | undefined>(save()).catch(e => {
    ping_catch_error({ e, error_from: 'requestUpdateBg', from })
    return null
  })
}
