/*
 * Shows up to three short reviews of a company as one block that can be tapped, or nothing when
 * there are none. The choice and the order come from selectedReviews; this component adds the log
 * entry for being shown and passes a tap on any row to onPress through useTapOnce.
 */
import { useEffect } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { selectedReviews } from '@/page/search/company/companyTexts'
import type { CompanyResult } from '@/page/search/request/searchRecords'

interface Props {
  company: CompanyResult
  onPress: () => void
}

const { Block, Review, Title, Content } = makeParts(tokens => ({
  Block: touchable({
    gap: 8,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-page'],
  }),
  Review: view({ flexDirection: 'row', gap: 8 }),
  Title: text({ fontSize: 13, fontWeight: '600', lineHeight: 19, color: tokens['common-primary'] }),
  Content: text({ flex: 1, fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
}))

/** What a few people say about a company. All lead to its reviews. */
export function SelectedReviews({ company, onPress }: Props) {
  const { react_id } = usePageContext()
  const reviews = selectedReviews(company)
  const isShown = reviews.length > 0
  // The effect depends on whether there are reviews, not on the array, which selectedReviews
  // builds anew on each render; with the array as a dependency every render would log again.
  useEffect(() => {
    if (isShown) logV2(react_id, 'search_result_select_content_show', { show_type: 'select' })
  }, [react_id, isShown])
  const press = useTapOnce(onPress)
  // This return must stay below the hooks, which have to run in the same order on every render.
  if (!isShown) return null
  return (
    <Block onPress={press}>
      {reviews.map(({ title, content }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may say the same
        <Review key={index}>
          {title ? <Title>{title}</Title> : null}
          <Content numberOfLines={1}>{content}</Content>
        </Review>
      ))}
    </Block>
  )
}
