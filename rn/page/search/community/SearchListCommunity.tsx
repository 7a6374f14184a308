import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { type ResultViewProps, useSearchWord } from '@/page/search/useSearchWord'

/** What the community says about a word. */
export default function SearchListCommunity({ searchValue }: ResultViewProps) {
  const word = useSearchWord(searchValue)
  return <EmptyPageView title="社区" subtitle={`大家说到“${word}”的内容`} />
}
