import { toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { kel_get } from '@/core/request/kel_get'
import type { Fid } from '@/page/post/actions/feedNews'
import { saleFeedDeleted } from '@/page/post/actions/scriptEvents'

interface Deletion {
  context: PageContextValue
  fid?: Fid
  /** Of a post that came out of the host's queue, which still holds it. */
  hash?: number | string
  /** Closes the page, after a word of success. */
  delete_auto_close?: boolean | number
  /** The page below, which closes too. */
  close_react_id?: string
}

export const deletedText = '动态删除成功'

/** Deletes a post on the server. Who asked for it tells the open pages, once it has succeeded. */
export async function deleteOnlineFeed({ context, fid, hash, delete_auto_close, close_react_id }: Deletion) {
  const { react_id, auth_info } = context
  const deletion = kel_get('feed/v5/del', { ...auth_info, fid }, undefined, { outlivesPage: true })
  const reply = await deletion.catch(toast_error_handler_with_throw)
  if (hash) dropQueuedPost(context, hash)
  if (delete_auto_close) {
    goBack({ react_id, err_msg: deletedText, isTimeout: true })
    if (close_react_id) goBack({ react_id: close_react_id })
  }
  checkAndDeleteSaleFeed(fid)
  return reply
}

/** The host takes the post out of its queue. */
export const dropQueuedPost = (context: PageContextValue, hash: number | string) =>
  openSchema(context, `vornkelto://delete_publish_task?hash=${hash}`)

/** Product posts of sales members stand in a list of their own. */
export const checkAndDeleteSaleFeed = (fid?: Fid) => saleFeedDeleted.send({ fid })
