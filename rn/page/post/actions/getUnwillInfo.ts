import { readAs, record } from '@/core/record/record'
import { listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/post/actions/serverPaths'
import { unwillEntry } from '@/page/record/feed/UnwillEntry'

const menu = record({ data: listOf(unwillEntry) })

interface Content {
  content_id: number | string
  /** 1 for a post, an anonymous one too. */
  content_type: number
  /** Of an anonymous post: both kinds are numbered alike. */
  egid?: string
}

/** What the menu of a content's own page offers, in groups. */
export const getUnwillInfo = (content: Content) => kel_get(serverPaths.moreMenu, content).then(readAs(menu))
