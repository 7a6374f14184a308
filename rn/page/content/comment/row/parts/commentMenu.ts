import { uniqBy } from 'es-toolkit'
import { currentPage } from '@/core/page/currentPage'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const item = record(
  {
    text,
    type: text,
    target: text,
    icon: text,
    /** Follows the words. */
    icon_suffix: text,
    /** What the item leads to first. */
    options: (value: unknown): CommentMenuItem[] | undefined => items(value),
  },
  'text',
)

export interface CommentMenuItem extends Shaped<typeof item> {}

const items = listOf<CommentMenuItem>(item)
const groups = listOf(record({ text, options: items }))

export type CommentMenuGroup = NonNullable<ReturnType<typeof groups>>[number]

/** The menu as the server sends it whole. */
export const commentMenuOf = (sent: unknown): CommentMenuGroup[] => groups(Array.isArray(sent) ? sent : [sent]) ?? []

/** What a long press on a comment offers: what the server allows, and what the page can do. */
export function buildModalOptions({ u, options }: CommentRecord, canShare?: boolean): CommentMenuGroup[] {
  const isMine = isSameId(u?.id, currentPage.auth_info.u)
  const offered = options?.length ? options : [{ text: '复制' }, { text: '举报' }]
  const own = [{ text: '回复' }, ...(canShare ? [{ text: '分享' }] : [])]
  const allowed = offered.filter(({ text }) => !(isMine && text === '举报'))
  // The server may list what the page offers anyway.
  const items = uniqBy([...own, ...allowed], ({ text }) => text)
  return [
    {
      text: '',
      options: items.map(({ text, ...more }) => ({
        target: '',
        ...more,
        text,
        type: text,
        icon: '',
        icon_suffix: '',
        options: [],
      })),
    },
  ]
}

/** The server's own menu for the comment, where it sends one. It is shown as it came. */
export function sentMenu({ cmt_options }: CommentRecord) {
  const sent = commentMenuOf(cmt_options)
  return sent.some(({ options }) => options?.length) ? sent : undefined
}

export const menuFor = (comment: CommentRecord, canShare?: boolean) =>
  sentMenu(comment) ?? buildModalOptions(comment, canShare)

const kinds: Record<string, string> = {
  复制: 'copy',
  删除: 'delete',
  举报: 'complain',
  回复: 'reply',
  分享: 'share',
  不友善评论: 'inimical',
}

/** An item says what it does by its type, which may be its words. */
export const kindOfItem = ({ type }: CommentMenuItem) => kinds[type ?? ''] ?? type
