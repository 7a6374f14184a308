import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { CompanyReviewListStore, type ReviewsOpening } from '@/page/company/review/CompanyReviewListStore'
import { ratingRecord } from '@/page/company/review/ratingPublished'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'

const route = record({
  webcid: text,
  fr: text,
  from: text,
  top_review_id: text,
  on_job: text,
  content_tag_id: text,
  /** The member's rating, where the page opens with it. */
  data: ratingRecord,
})

interface Options {
  /** Names the page in its records. */
  page_belong: string
  open: (store: CompanyReviewListStore, opening: ReviewsOpening, fr?: string) => void
  /** The member's rating of this company stands in the list now. */
  onPublished: () => void
}

/** What both pages with ratings of a company do alike. */
export function useReviewStore({ page_belong, open, onPublished }: Options) {
  const page = usePageContext()
  const { fr, from, data, ...opening } = useRoute(route)
  const pingParams = { fr: fr || from, page_belong, tab: page_belong }
  const [store] = useState(() => {
    const store = new CompanyReviewListStore()
    store.publishData = data
    return store
  })

  const begin = useEffectEvent(() => {
    open(store, opening, fr)
    logV2(page, 'company_rating.all.all.show', pingParams)
  })
  const show = useEffectEvent(onPublished)
  useEffect(() => {
    begin()
    let timer: ReturnType<typeof setTimeout>
    const showOwn = () => {
      clearTimeout(timer)
      // What stands above it changes too, and the server's own soon takes its place: a list first has to measure them.
      timer = setTimeout(show, 300)
    }
    return hearAll(
      store.listen(),
      imagePreviewChanged.hear(store.actionToImgPreviewChange),
      reaction(() => store.publishData, showOwn),
      () => clearTimeout(timer),
    )
  }, [store])
  return { store, webcid: opening.webcid, pingParams }
}
