/*
 * Connects a store of the member's ratings to the view that draws them. The store is loaded and
 * starts listening when the page mounts, and the view's taps lead to the rating editor, the
 * deletion in the store or the work experience editor.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Page } from '@/components/page/Page'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { MyRatingsStore } from '@/page/company/review/MyRatingsStore'
import { MyRatingsView } from '@/page/company/review/MyRatingsView'
import { openRatingEditor } from '@/page/company/review/openRatingEditor'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import { openEditWorkExp } from '@/page/person/editExperience'

/** The member's ratings of companies. */
const MyRatingsPage = observer(function MyRatingsPage() {
  const page = usePageContext()
  // The initializer function keeps one store for the life of the page instead of building one at
  // each render.
  const [store] = useState(() => new MyRatingsStore())
  useShareAnswers()
  useEffect(() => {
    // Needs no catch: load swallows the rejection, and a failure shows through loaderStatus.
    store.load()
    // React calls the returned value on unmount, which ends the listening.
    return hearAll(store.listen(), imagePreviewChanged.hear(store.actionToImgPreviewChange))
  }, [store])

  return (
    <Page
      pageTitle="我的评分"
      loaderStatus={store.loaderStatus}
      loaderErrorTitle={store.loaderErrorMsg}
      onErrorClick={store.load}
    >
      <MyRatingsView
        reviewedList={store.reviewedList}
        needReviewList={store.needReviewList}
        needJudgeExp={store.needJudgeExp}
        WorkExpEmpty={store.WorkExpEmpty}
        onRate={company => openRatingEditor(page, company, 'my_ratings_page')}
        onDelete={store.deleteRating}
        onAddWork={() => openEditWorkExp(undefined, { from: 'MyRatingsPage' })}
      />
    </Page>
  )
})

export default MyRatingsPage
