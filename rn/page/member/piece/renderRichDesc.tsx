/*
 * Turns a description into React nodes, wrapping highlighted runs in a component the caller may
 * replace.
 */
import { Fragment, type ReactNode } from 'react'
import { DescParts } from '@/page/member/piece/DescParts'
import type { RichDesc } from '@/page/member/piece/RichDesc'

type Highlight = (props: { children: ReactNode }) => ReactNode

/** Draws a description, with what is highlighted in it. */
export function renderRichDesc(desc?: RichDesc, Highlight: Highlight = DescParts.HighlightBoldText) {
  if (typeof desc !== 'object') return desc || null
  // `flat` lets one record and a list take the same path: both end up as a list of runs.
  return [desc].flat().map(({ text, is_highlight }, place) => {
    if (!text) return null
    // The place keeps runs with equal texts apart.
    const key = `${place} ${text}`
    return is_highlight ? <Highlight key={key}>{text}</Highlight> : <Fragment key={key}>{text}</Fragment>
  })
}
