/*
 * Puts together the page of a company's ratings: the company card and the summary are handed to
 * the review list as its first two rows. The store from useReviewStore feeds both rows and the
 * list. After a member publishes a rating, the list scrolls to the row right below these two, so
 * their number and pendingRow must change together.
 */
import { useMemo, useRef } from 'react'
import type { FlatList } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { CompanyRatingCompanyCard } from '@/page/company/review/CompanyRatingCompanyCard'
import { CompanyReviews } from '@/page/company/review/CompanyReviews'
import { MyRatingsButton } from '@/page/company/review/MyRatingsButton'
import { openRatingEditor } from '@/page/company/review/openRatingEditor'
import { ReviewSummary } from '@/page/company/review/ReviewSummary'
import type { DrawnRow, ReviewRow } from '@/page/company/review/reviewRows'
import { useReviewStore } from '@/page/company/review/useReviewStore'

const page_belong = 'company_rating_list'
/** Under the company and its summary stands what the member has just written. */
const pendingRow = { index: 2 }

/** How members rate a company. */
export default function CompanyRatingList() {
  const page = usePageContext()
  const list = useRef<FlatList<ReviewRow>>(null)
  const { store, webcid, pingParams } = useReviewStore({
    page_belong,
    // The rating button begins hidden only when the page was opened from company_rating_page.
    open: (store, opening, fr) => store.init({ ...opening, ratingButtonInitialHide: fr === 'company_rating_page' }),
    // If the list is not mounted, the ref is null and the scroll is skipped.
    onPublished: () => list.current?.scrollToIndex(pendingRow),
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the page was opened with stays the same
  const head = useMemo(
    (): DrawnRow[] => [
      { key: 'company', draw: () => <CompanyRatingCompanyCard data={store.companyInfo} pingParams={pingParams} /> },
      {
        key: 'summary',
        // The store is read when the row is drawn or tapped, not when head is built. A company
        // name that loads later therefore still reaches the editor, though the memoized rows stay
        // the same.
        draw: () => (
          <ReviewSummary
            store={store}
            onRate={() => openRatingEditor(page, { webcid, cname: store.companyInfo?.cname }, page_belong)}
          />
        ),
      },
    ],
    [store, page, webcid],
  )
  return (
    <Page CustomTitleBar={<TitleBar title="公司点评" rightComponent={<MyRatingsButton pingParams={pingParams} />} />}>
      <CompanyReviews store={store} head={head} tab={page_belong} listRef={list} />
    </Page>
  )
}
