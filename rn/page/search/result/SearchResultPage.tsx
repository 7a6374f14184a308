import SearchResultListPage from '@/page/search/list/SearchResultListPage'
import { MessageResults } from '@/page/search/result/MessageResults'
import { drawSection } from '@/page/search/result/sectionCards'
import type { ResultViewProps } from '@/page/search/useSearchWord'

const chats = <MessageResults />

/** Something of every kind that a word finds, the member's own chats last. */
export default function SearchResultPage({ searchValue }: ResultViewProps) {
  return <SearchResultListPage ptype="everything" searchValue={searchValue} renderItem={drawSection} footer={chats} />
}
