/*
 * Feeds the search bar with the tab's keywords and hot words, and sends its taps to the handlers
 * of talentSearch, each wrapped by useTapOnce. Being an observer, it draws anew when the words
 * arrive.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CarouselSearchBar } from '@/page/job/CarouselSearchBar'
import type { RecruiterTab } from '@/page/recruit/home/RecruiterTab'
import { talentSearch } from '@/page/recruit/home/talentSearch'

const { Line, Words, Tag } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', alignItems: 'center' }),
  Words: text({ flexShrink: 1, fontSize: 14, lineHeight: 36, color: tokens['common-tertiary'] }),
  Tag: netImage({ width: 14, height: 14, marginLeft: 4 }),
}))

/** The way to talent search, with what others search for. */
export const RecruiterSearchBar = observer(function RecruiterSearchBar({ tab }: { tab: RecruiterTab }) {
  const page = usePageContext()
  const search = talentSearch(page, tab)
  const searchBarClickCallback = useTapOnce(search.searchBarClickCallback)
  const onSearchBtnClick = useTapOnce(search.onSearchBtnClick)
  const onHotwordsClick = useTapOnce(search.onHotwordsClick)
  const { searchBarKeyWordsData, searchBarHotWordsList } = tab
  // Entries without a text drop out, since flatMap flattens the empty array away: "A", "" and "B"
  // leave two lines.
  const searchBarKeyWordsList = searchBarKeyWordsData.flatMap(({ show_text }) => show_text || [])
  // The word is kept whole beside its text, because the bar needs show_text for both forms while
  // the tap handler gets the string or record as it came.
  const hotWords = searchBarHotWordsList.map(word => ({
    show_text: typeof word === 'string' ? word : word.show_text,
    word,
  }))
  const renderSearchBarLine = (hint: string) => {
    // The bar hands back only the text, so the tag is looked up by it. With equal texts the first
    // entry's tag is used, and an unknown text has none.
    const { tag_url } = searchBarKeyWordsData.find(({ show_text }) => show_text === hint) ?? {}
    return (
      <Line>
        <Words numberOfLines={1}>{hint}</Words>
        {tag_url ? <Tag source={{ uri: tag_url }} /> : null}
      </Line>
    )
  }
  // The carousel needs both the switch and at least one keyword; without either the bar is told
  // not to rotate.
  return (
    <CarouselSearchBar
      isUIV6={tab.isUIV6}
      text="按职位/公司/行业等搜人才"
      searchBarText="搜人才"
      carousel={tab.useKeywordList && searchBarKeyWordsList.length > 0}
      textList={searchBarKeyWordsList}
      renderLine={renderSearchBarLine}
      clickCallback={searchBarClickCallback}
      onSearchBtnClick={onSearchBtnClick}
      searchBarHotWordsList={hotWords}
      onHotwordsClick={({ word }) => onHotwordsClick(word)}
    />
  )
})
