import type { FeedNotice } from '@/page/content/notice/feed/FeedNotice'

/** Whether it tells of several senders. */
export const isGroupedMessage = (notice_type?: number | string) => ['2', '10'].includes(String(notice_type))

export function getAvatarList({ notice_type, notice_extra_info, avatar }: FeedNotice) {
  if (isGroupedMessage(notice_type)) return notice_extra_info?.avatars ?? []
  return avatar ? [avatar] : []
}

/** Nobody's profile lies behind the picture, or no single one. */
export const pressAvatarDisabled = ({ is_anony, notice_type, ktid }: FeedNotice) =>
  Boolean(is_anony) || isGroupedMessage(notice_type) || !ktid
