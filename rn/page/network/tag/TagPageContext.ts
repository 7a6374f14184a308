import { createContext, use } from 'react'
import type { MyCard } from '@/core/member/MyCard'
import type { NetworkTag } from '@/page/network/tag/NetworkTag'

interface TagPage {
  tag: NetworkTag
  mycard?: MyCard
  /** Something stands above the first person, on the same ground. */
  is_new_list?: boolean
}

/** What the rows of a tag's people need to know of their page. */
export const TagPageContext = createContext<TagPage>({ tag: {} })

export const useTagPage = () => use(TagPageContext)
