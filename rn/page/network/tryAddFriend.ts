import type { AppConfig } from '@/core/config/AppConfig'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { showDialog } from '@/core/message/showDialog'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { ping } from '@/core/tracking/ping'
import type { AddFriendOptions, DialogPresenter } from '@/page/network/AddFriendOptions'
import { addFriendDialog } from '@/page/network/addFriendDialog'
import { type PreCheck, preCheck } from '@/page/network/friend/PreCheck'
import { refuseFriendRequest } from '@/page/network/friend/refuseFriendRequest'
import { type Sent, sendFriendRequest } from '@/page/network/friend/sendFriendRequest'
import { isBasicInfoCompleted } from '@/page/person/profileStatus'

/** Most lists do not know the member's own card, and some only the membership. */
const withOwnCard = async (options: AddFriendOptions): Promise<AddFriendOptions> =>
  options.mycard?.status === undefined
    ? { ...options, mycard: { ...(await getMyInfoPromise('tryAddFriend')), ...options.mycard } }
    : options

/**
 * The one way to ask somebody to become a friend. Answers "success" once the request is sent, and nothing when it was
 * not, which the member has been told by then. Fails with 110 where the member's own profile comes first. Who puts off
 * the confirmation of a special quota gets no answer: wait for none.
 */
export async function tryAddFriend(
  acc: string,
  auth_info: Partial<AuthInfo>,
  config: Pick<typeof AppConfig, 'online_url'>,
  _u: number | string | undefined,
  u2: number | string,
  from?: string,
  given: AddFriendOptions = {},
  dialog: DialogPresenter = { show: showDialog },
  extra: { sid?: string } = {},
): Promise<Sent> {
  const options = await withOwnCard(given)
  if (!isBasicInfoCompleted(options.mycard?.status)) {
    addFriendDialog()
    return Promise.reject(110)
  }

  const send = (data: PreCheck, sent?: { sid?: string }) =>
    sendFriendRequest({ acc, auth_info, fconf: config, u2, from, extra: sent }, { data, dialog, ...options })

  const confirm = (data: PreCheck) =>
    new Promise<Sent>(resolve =>
      dialog.show('提示', data.special_quota?.tip ?? '', [
        { text: '取消' },
        { text: '确定', onPress: () => resolve(send(data)) },
      ]),
    )

  /** Answers what is left to do once the progress view is closed. */
  const ask = async () => {
    const params = { u2, acc, ...auth_info, from: from || 'nofr' }
    const data = await kel_get('contact/v4/pre_init_req', params, config.online_url).then(readAs(preCheck))
    if (data.allow === 0) {
      await refuseFriendRequest({ data, u2, from, options, dialog })
      return undefined
    }
    if (data.special_quota?.tip) return () => confirm(data)

    const sent = await send(data, extra)
    if (sent) ping('work_recommend_add_friend_success', { flag: 1, from })
    return () => sent
  }
  const finish = await openAfterAsking(`friend ${u2}`, () => showProgressWithDefaultTips(ask())).catch(
    toast_error_handler,
  )
  return finish?.()
}
