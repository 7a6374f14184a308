import { fetchNotifications, type NoticeListKind } from '@/page/content/notice/interaction/fetchNotifications'

/** Asks for the pages of a list one after the other. As many of the first notices are new as the hub had counted. */
export function noticePages(unread: number) {
  let unseen = unread

  return async (last: number, filter: NoticeListKind) => {
    const { list, remain } = await fetchNotifications({ id: last, filter })
    const news = unseen
    unseen = Math.max(0, unseen - list.length)
    const next = list.at(-1)?.id
    return [
      {
        list: list.map((notice, index) => (index < news ? { ...notice, is_new: true } : notice)),
        // Without an id to go on from, the first page would come again.
        remain: remain && next !== undefined,
      },
      next as number,
    ] as const
  }
}
