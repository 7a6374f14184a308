import { record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { type AISummary, aiSummary } from '@/page/search/request/searchRecords'

/** The first words of a summary. */
export const getAISummaryPreviewText = (summary?: AISummary) =>
  (aiSummary(summary) ?? []).map(({ type, text = '' }) => (type === 'text' ? text.trim() : '')).find(Boolean) ?? ''

const linksOf = record({ target: listOf(record({ text, schema: text })) })

/** Where a piece of a summary leads. */
export const getAISummaryTargets = (piece?: object) =>
  (linksOf(piece)?.target ?? [])
    .map(({ text = '', schema = '' }) => ({ text: text.trim(), schema: schema.trim() }))
    .filter(({ text, schema }) => text && schema)

/** A company with a summary shows no selected reviews. */
export const shouldHideSelectContentForAISummary = (summary?: AISummary) => Boolean(getAISummaryPreviewText(summary))
