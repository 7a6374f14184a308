import type { AISummary } from '@/page/search/request/searchRecords'

/** The first words of a summary. */
export const getAISummaryPreviewText = (summary?: AISummary) =>
  summary?.map(({ type, text = '' }) => (type === 'text' ? text.trim() : '')).find(Boolean) ?? ''

/** A company with a summary shows no selected reviews. */
export const shouldHideSelectContentForAISummary = (summary?: AISummary) => Boolean(getAISummaryPreviewText(summary))
