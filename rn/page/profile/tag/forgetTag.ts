import { KeltoNative } from '@/core/host/KeltoNative'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { forRun } from '@/core/storage/runMemory'

const without = <Experience extends { tags?: string[] }>(list: readonly Experience[] | undefined, tag: string) =>
  list?.map(item => (item.tags ? { ...item, tags: item.tags.filter(text => text !== tag) } : item))

async function forget(tag: string) {
  const own = await getMyInfoPromise('ProfessionLabel')
  if (!own) return
  const { work_exp, education } = own
  const lists = {
    ...(work_exp && { work_exp: without(work_exp, tag) }),
    ...(education && { education: without(education, tag) }),
  }
  KeltoNative.updateMyInfo?.({ ...own, ...lists }, true)
}

/** One after the other: each begins with what the last has left. */
const running = forRun(() => ({ last: Promise.resolve() }))

/** Takes a deleted tag out of the jobs and studies in the host's copy of the own record. */
export function forgetTag(tag: string) {
  const queue = running()
  queue.last = queue.last.then(() => forget(tag))
}
