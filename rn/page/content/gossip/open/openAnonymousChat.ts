import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'

interface Opening {
  context: PageContextValue
  /** The post or comment whose author the member writes to. */
  mpid?: number | string
  empid?: string
  fr: string
  /** 1 in a company's circle. */
  room_origin?: 0 | 1
}

/** Opens a chat in which both are known by nicknames. */
export const openAnonymousChat = ({ context, room_origin = 0, ...query }: Opening) =>
  openSchemaThrottle(context, screenRoute('NicknameChatRoom', { ...query, room_origin }))
