/*
 * Reads a list of web pages from the query and shows one at a time under a row of tabs. The
 * content is keyed by its url, so choosing a segment with another url mounts it anew.
 */
import { useState } from 'react'
import { readJson } from '@/core/host/Json'
import type { OpenPage } from '../native/PageStack'
import { host } from './host'
import { TitleBar } from './TitleBar'
import { WebContent } from './WebPage'

interface Segment {
  title: string
  url: string
  /** A route that records the tap. */
  click_ping?: string
}

/** Several web pages behind tabs. */
export function SegmentPage({ page }: { page: OpenPage }) {
  const { tab_arr, index_tab } = page.req.query ?? {}
  const segments = readJson<Segment[]>(String(tab_arr), [])
  const [chosen, setChosen] = useState(Number(index_tab ?? 0))
  // An index outside the list, or one that is not a number, falls back to the first segment. With
  // an empty list there is none, and only the title bar and an empty row remain.
  const segment = segments[chosen] ?? segments[0]

  // Only a tap records a ping; the segment shown at the start does not.
  const choose = (index: number) => {
    setChosen(index)
    const { click_ping } = segments[index] ?? {}
    if (click_ping) host.open(click_ping)
  }

  return (
    <div className="native-page">
      <TitleBar title={segment?.title ?? '网页'} />
      <nav className="segments" aria-label="网页">
        {segments.map(({ title }, index) => (
          <button
            key={title}
            type="button"
            className="home-top-tab"
            aria-current={index === chosen ? 'page' : undefined}
            onClick={() => choose(index)}
          >
            {title}
          </button>
        ))}
      </nav>
      {segment && <WebContent key={segment.url} page={{ ...page, target: segment.url }} />}
    </div>
  )
}
