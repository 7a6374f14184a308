import { toast } from '@/core/message/toast'
import { publishJobAction } from '@/page/recruit/publish/after/publishJobAction'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import type { PublishReply } from '@/page/recruit/publish/data/publishApi'

/** What follows a position that is published: the offers that come with it, or the way on. */
export async function handlePublishResult(store: PublishStore, _reply: PublishReply) {
  toast('发布成功')
  await publishJobAction(store, 'notRecruitmentMem', store.memInfo.mem_id, 'meetLimit')
}
