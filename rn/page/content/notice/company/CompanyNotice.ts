import type { Shape } from '@/core/record/Shape'
import { type FeedNotice, feedNotice } from '@/page/content/notice/feed/FeedNotice'

/** A message of a company that the member follows. It looks as other notices do. */
export interface CompanyNotice extends FeedNotice {
  // For records, which take them as they came.
  id?: unknown
  type?: unknown
}

export const companyNotice: Shape<CompanyNotice> = feedNotice
