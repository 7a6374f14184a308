import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { ContentReviewNotice } from '@/page/profile/edit/form/ContentReviewNotice'

const line = <SeparatorLine1 />
export const underReview = (
  <>
    <ContentReviewNotice />
    <SeparatorLine1 />
  </>
)

/** What stands under a row, by the value that the server holds for review. */
export const reviewLine = (held?: string) => (held ? underReview : line)
