import type { AISummary } from '@/page/search/request/searchRecords'

export interface AISummaryBlockProps {
  summary?: AISummary
  collapsedLines?: number
  /** The folded text was tapped. */
  onCollapsedPress?: () => void
}

/** What is said about a company, in a few lines. */
export const AISummaryBlock = (_props: AISummaryBlockProps) => null
