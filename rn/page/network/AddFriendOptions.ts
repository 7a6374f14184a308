import type { DialogButton } from '@/core/message/showDialog'
import type { PreCheck } from '@/page/network/friend/PreCheck'

/** How `tryAddFriend` ends when the request was sent. */
export const Status = { success: 'success' } as const

/** Opens the page of tags and notes after a request, in the place of a toast. */
export const JUMP_TO_FRIEND_TAG_LIST = 'JUMP_TO_FRIEND_TAG_LIST'

export interface DialogPresenter {
  show: (title: string, text: string, buttons: DialogButton[]) => void
}

export interface AddFriendOptions {
  /** The asking member's own card. */
  mycard?: { mem_st?: number; status?: number }
  /** The tracking fields of the list. */
  pingParams?: { req?: object; [field: string]: unknown }
  /** The page on which the member asks. */
  react_id?: string
  load_id?: string
  to_intent_msg_page?: string
  [JUMP_TO_FRIEND_TAG_LIST]?: boolean
  hideSuccessToast?: boolean
  /** A request that fails says nothing. */
  ignore_toast?: boolean
  /** Where the request was made, "profile" for a member's page. */
  jump_to_add_fr_requested_params?: { from?: string }
  /** Nothing is asked before the request goes out, whatever this says: callers hand it over for older apps. */
  prevent_add_friend_modal_show?: boolean
  data?: PreCheck
  dialog?: DialogPresenter
}
