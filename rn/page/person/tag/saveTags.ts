/*
 * Posts the chosen names for one job as a comma-separated text. Only when the reply carries a user
 * do the toast, the broadcast to other pages, the update of the native side and the success ping
 * follow, in that order. The route gives the job's id, the source and the old tags with which the
 * broadcast compares the new ones.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { postUpdateBg, updateCodes } from '@/page/person/postUpdateBg'
import { type ChosenTag, namesOf } from '@/page/person/tag/skillTags'
import { tellTagsSaved } from '@/page/person/tag/tagAnswers'
import type { TagRoute } from '@/page/person/tag/tagRoute'

/**
 * A route source from this list is posted as `browse_position_perfect_tag`; another or an absent
 * one becomes `profile_completion_for_tags`.
 */
const jobLists = ['SelectLastestWorkExpTagDialog_job_mc', 'SelectLastestWorkExpTagDialog_job_list']

/** Tags of industries and of abilities are stored elsewhere. */
const isOfJob = ({ _type }: ChosenTag) => _type !== 0 && _type !== 1

/** Stores the tags of a job, and tells the other pages. */
export async function saveTags(chosen: readonly ChosenTag[], route: TagRoute, context: PageContextValue) {
  const { req, auth_info } = context
  const { source = '', work_exp_id } = route
  ping('profile_select_tag_save_click', { req })
  const { user } = await postUpdateBg({
    t: updateCodes.work.update,
    infos: { tags: namesOf(chosen.filter(isOfJob)).join(','), id: Number(work_exp_id) },
    fields: {
      source: jobLists.includes(source) ? 'browse_position_perfect_tag' : 'profile_completion_for_tags',
      uid: auth_info.u,
      t: updateCodes.work.update,
    },
    context,
    key: 'onSaveTag',
    event_name: 'profile_select_tag_save_req',
  })
  if (!user) return
  toast('保存成功')
  // Takes the unfiltered choice, so names of `_type` 0 or 1 are announced although the post above
  // left them out.
  tellTagsSaved(namesOf(chosen), route)
  KeltoNative.updateMyInfo?.(user, true)
  ping('profile_select_tag_save_success', { req })
}
