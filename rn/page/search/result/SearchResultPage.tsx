import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { type ResultViewProps, useSearchWord } from '@/page/search/useSearchWord'

/** Something of every kind that a word finds. */
export default function SearchResultPage({ searchValue }: ResultViewProps) {
  const word = useSearchWord(searchValue)
  return <EmptyPageView title="综合" subtitle={`与“${word}”有关的人脉、公司、职位和内容`} />
}
