import { isSameId } from '@/core/util/isSameId'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'

interface Entry {
  text: string
  target?: string
}

const usual: Entry[] = [{ text: '复制' }, { text: '举报' }]

/** What a long press on an answer offers. Members may delete what they wrote, and need not report it. */
export function answerMenu({ id, u, options }: AskingAnswer, viewer?: string): Entry[] {
  const offered = options?.length ? options : usual
  const isOwn = isSameId(u?.id, viewer)
  const entries =
    isOwn && !offered.some(({ text }) => text === '删除')
      ? [...offered.filter(({ text }) => text !== '举报'), { text: '删除' }]
      : offered
  return entries.map(({ text, target }) => ({
    text,
    target: target || `vornkelto://complain?type=102&complain_id=${id}`,
  }))
}
