import { runInAction } from 'mobx'
import type { ContentConfig } from '@/core/config/getContentConfig'
import { offerPush, wasPushOfferedToday } from '@/page/post/actions/offerPush'

interface DetailStore {
  contentGlobalConfig: ContentConfig
}

/** Members are asked once a day to allow notifications. */
export async function mayOfferPush(store: DetailStore) {
  if (!(await wasPushOfferedToday())) return true
  runInAction(() => {
    store.contentGlobalConfig = { ...store.contentGlobalConfig, content_show_push_dialog: false }
  })
  return false
}

/** Who follows somebody may want to hear of what they write. */
export async function offerPushToFollower(store: DetailStore) {
  if (!store.contentGlobalConfig.content_show_push_dialog) return
  if (await mayOfferPush(store)) offerPush('content_follow_author')
}
