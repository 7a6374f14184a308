/*
 * Turns a description into nodes: a plain string passes through, and a single run or a list of
 * runs becomes keyed pieces, with highlighted ones wrapped in `Highlight`.
 */
import { Fragment, type ReactNode } from 'react'
import type { RichDesc } from '@/page/member/pay/model/Offer'
import { DescParts } from '@/page/member/pay/part/DescParts'

type Highlight = (props: { children: ReactNode }) => ReactNode

/** Draws a description, with what is highlighted in it. */
export function renderRichDesc(desc?: RichDesc, Highlight: Highlight = DescParts.HighlightBoldText) {
  if (typeof desc !== 'object') return desc || null
  // A lone run becomes a list of one, so `{ text: 'A' }` and `[{ text: 'A' }]` draw alike.
  const runs = 'text' in desc || !Array.isArray(desc) ? [desc as { text?: string }] : desc
  return runs.map(({ text, is_highlight }: { text?: string; is_highlight?: boolean | number }, place) => {
    if (!text) return null
    const key = `${place} ${text}`
    return is_highlight ? <Highlight key={key}>{text}</Highlight> : <Fragment key={key}>{text}</Fragment>
  })
}
