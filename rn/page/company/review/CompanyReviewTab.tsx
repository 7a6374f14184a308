import { useMemo } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import { CompanyReviews } from '@/page/company/review/CompanyReviews'
import { MyRatingsButton } from '@/page/company/review/MyRatingsButton'
import { openRatingEditor } from '@/page/company/review/openRatingEditor'
import { ReviewSummary } from '@/page/company/review/ReviewSummary'
import type { DrawnRow } from '@/page/company/review/reviewRows'
import { useReviewStore } from '@/page/company/review/useReviewStore'

interface CompanyReviewTabProps {
  /** The company's name. What the page was opened with it reads by itself. */
  cname?: string
  reviewCount?: number
  ping: CompanyPing
  /** Brings the first row of the tab into view, as after a new rating. */
  scrollToIndex?: () => void
}

const page_belong = 'company_index'

/** How members rate the company of a home. The page around it scrolls. */
export function CompanyReviewTab({ cname, reviewCount, scrollToIndex }: CompanyReviewTabProps) {
  const page = usePageContext()
  const { store, webcid, pingParams } = useReviewStore({
    page_belong,
    open: (store, opening) => store.companyIndexInit(opening),
    onPublished: () => scrollToIndex?.(),
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the page was opened with stays the same
  const head = useMemo(
    (): DrawnRow[] => [
      {
        key: 'summary',
        draw: () => (
          <ReviewSummary
            store={store}
            reviewCount={reviewCount}
            onRate={() => openRatingEditor(page, { webcid, cname }, page_belong)}
            corner={<MyRatingsButton pingParams={pingParams} />}
          />
        ),
      },
    ],
    [store, page, webcid, cname, reviewCount],
  )
  return <CompanyReviews store={store} head={head} tab={page_belong} scrollEnabled={false} disablePingContext />
}
