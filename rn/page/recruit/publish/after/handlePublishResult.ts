import { isIOS } from '@/core/device/isIOS'
import { toast } from '@/core/message/toast'
import { exposureSource, memberKindOf, showTypeOf } from '@/page/recruit/publish/after/memberKind'
import { publishJobAction } from '@/page/recruit/publish/after/publishJobAction'
import { ensureUserV41Status } from '@/page/recruit/publish/after/workbenchVersion'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import { getUserPaymentStatus, type PublishReply } from '@/page/recruit/publish/data/publishApi'

/** One record of the offers that come with a published position. */
export const recordInvitation = (
  store: PublishStore,
  fields: { target_type: 'show' | 'click'; clickType?: true | '' },
) =>
  store.dot('job_group_invitation', {
    ...fields,
    user_platform: isIOS() ? 'ios' : 'android',
    show_type: showTypeOf(memberKindOf(store)),
    is_new: 'new',
  })

/** What follows a position that is published: the offers that come with it, or the way on. */
export async function handlePublishResult(store: PublishStore, reply: PublishReply) {
  const { ejid, need_popup_leads_collect } = reply
  const free_job = Boolean(reply.free_job)
  const kind = memberKindOf(store)
  if (need_popup_leads_collect !== 1 && !free_job) {
    toast('发布成功')
    return publishJobAction(store, kind, store.memInfo.mem_id, 'meetLimit')
  }
  await ensureUserV41Status(store)
  const fr = kind === 'recruitmentMem' ? '' : exposureSource(store)
  // The position is out there, whatever is known of the payment: it is told in any case.
  const { try_member_st } = await getUserPaymentStatus({ ...store.page.auth_info, fr }).catch(
    (): { try_member_st?: number } => ({}),
  )
  if (store.isClosed) return toast('发布成功')
  recordInvitation(store, { target_type: 'show' })
  store.update({ result: { ejid, free_job, tryMemberSt: try_member_st } })
}
