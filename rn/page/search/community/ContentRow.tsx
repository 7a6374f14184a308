/*
 * Draws one row of the community results and reports its exposure. `drawContent` sends a 'score'
 * entry straight to `drawResult`, past the exposure tracker; any other entry goes through
 * `ContentRow`. There a 'feed' becomes an `EntryCard` and the remaining kinds go to `drawResult`,
 * each with its matching comment below if it has one. The word, the `sid` and the marked texts
 * come from contexts, so the row has to stand inside the providers of the list.
 */
import { use } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { EntryCard } from '@/page/content/feed/list/EntryCard'
import { MarkedTextsContext } from '@/page/post/blocks/text/MarkedTexts'
import { cardInset } from '@/page/post/cardInset'
import { ResultListContext } from '@/page/search/list/ResultListContext'
import { drawResult } from '@/page/search/list/resultCards'
import type { SearchResultEntry } from '@/page/search/list/SearchResultEntry'
import { commentOf } from '@/page/search/request/processCommunityResult'

interface Props {
  item: SearchResultEntry
  index: number
}

/**
 * The comment box takes no touches of its own, so it holds nothing that can be tapped. Its side
 * margins equal the inset of the card above, which keeps the two in line.
 */
const { Ground, Comment } = makeParts(tokens => ({
  Ground: part(ExposureTracker, { backgroundColor: tokens['bg-card'] }),
  Comment: view({
    marginHorizontal: cardInset,
    marginBottom: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-page'],
    pointerEvents: 'none',
  }),
}))

/** Something that the community says about a word, with the comment in which the word was found. */
export function ContentRow({ item, index }: Props) {
  const { sid, word } = use(ResultListContext)
  // Looked up by the plain text of a comment. One without a marked form is shown as it is.
  const marked = use(MarkedTextsContext)
  const { tokens } = useTheme()
  const { data } = item
  // Without a comment no box is drawn, and the row ends with its card.
  const comment = commentOf(data)
  return (
    <Ground
      wrap
      event="search_result_list.big_search_result"
      extra={{ sid, itemid: data.id, query_word: word, position: index, type: 'community' }}
    >
      {data.comp_card_type === 'feed' ? (
        <EntryCard entry={item} index={index} scene="search_result_community" marginHorizontal={cardInset} />
      ) : (
        drawResult({ item, index })
      )}
      {comment ? (
        <Comment>
          <MarkedText
            text={`评论：${marked.get(comment) ?? comment}`}
            fontSize={13}
            numberOfLines={2}
            textColor={tokens['common-secondary']}
            isInert
          />
        </Comment>
      ) : null}
    </Ground>
  )
}

/** The `renderItem` of the list. The question how content one is may draw nothing, and is no content. */
export const drawContent = ({ item, index }: Props) =>
  item.data.comp_card_type === 'score' ? drawResult({ item, index }) : <ContentRow item={item} index={index} />
