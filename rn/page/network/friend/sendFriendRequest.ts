/*
 * Carries one friend request from sending to its visible results. Once addFriend has answered, the
 * order is tellAsked, the pings, the tag page if it is wanted, then the success rules. An error on
 * the way ends in the catch and yields undefined, so callers read the outcome from the value, not
 * from an exception.
 */
import { omit } from 'es-toolkit'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { ping } from '@/core/tracking/ping'
import {
  type AddFriendOptions,
  type DialogPresenter,
  JUMP_TO_FRIEND_TAG_LIST,
  Status,
} from '@/page/network/AddFriendOptions'
import { addFriend, type FriendRequest } from '@/page/network/addFriend'
import { onAddFriendSuccessfully } from '@/page/network/friend/successRules'
import { tellAsked } from '@/page/network/relations'

/** "success", or nothing when it was not sent. */
export type Sent = typeof Status.success | undefined

type Request = Pick<FriendRequest, 'acc' | 'auth_info' | 'fconf' | 'u2' | 'from' | 'extra'>

/** Sends the request and tells every page. A failure is shown, and answers nothing. */
export async function sendFriendRequest(
  request: Request,
  options: AddFriendOptions & { dialog: DialogPresenter },
): Promise<Sent> {
  const { u2, from } = request
  const { pingParams, dialog, data, hideSuccessToast, ignore_toast } = options
  try {
    const { taskid } = await addFriend({ ...request, lv: 1 })
    tellAsked(u2)
    // Without a taskid or a req this ping is dropped; the one after it is sent either way.
    if (taskid && pingParams?.req) {
      // The req travels beside extra, so it is taken out here; uid2 comes last and wins over one
      // in pingParams.
      const extra = { addFriendId: taskid, ...omit(pingParams, ['req']), uid2: u2 }
      ping('add_friend_result', { req: pingParams.req, extra })
    }
    ping('work_recommend_add_friend_success', { flag: 2, from })

    const opensTags = options[JUMP_TO_FRIEND_TAG_LIST]
    if (opensTags && taskid) openFriendTags(request, taskid, options)
    onAddFriendSuccessfully(data, { dialog, hideSuccessToast: opensTags || hideSuccessToast })
    return Status.success
  } catch (error) {
    // ignore_toast silences the message only; the answer stays undefined.
    if (!ignore_toast) toast_error_handler(error)
    return undefined
  }
}

/** The page on which the member tags the new friend and leaves a note. */
function openFriendTags({ u2, from }: Request, taskid: string | number, options: AddFriendOptions) {
  const { mycard, load_id, to_intent_msg_page, jump_to_add_fr_requested_params } = options
  // From a profile with mem_st 1, from becomes 'profile'; with mem_st 0 the request's own from is
  // kept, yet from_profile is 1 in both cases.
  const isProfile = jump_to_add_fr_requested_params?.from === 'profile'
  const query = {
    u2,
    from: isProfile && mycard?.mem_st === 1 ? 'profile' : from,
    taskid,
    load_id,
    to_intent_msg_page: to_intent_msg_page || 'add_before_msg',
    mem_st: mycard?.mem_st ?? 0,
    from_profile: isProfile ? 1 : 0,
  }
  openNodePage('user_conf/add_friend_tag_list', query, { title: '申请成功' })
}
