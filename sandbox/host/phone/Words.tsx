import { Fragment } from 'react'

const segmenter = new Intl.Segmenter('zh', { granularity: 'word' })

/** What stays with the word before it, and what with the one after it. */
const closing = /^[\p{Pe}\p{Pf}\p{Po}]/u
const opening = /[\p{Ps}\p{Pi}]$/u

/** A text whose lines end between two words. By itself the browser ends them after any Chinese letter. */
export const Words = ({ children }: { children: string }) => (
  <span style={{ wordBreak: 'keep-all', overflowWrap: 'anywhere' }}>
    {[...segmenter.segment(children)].map(({ segment, index }) => (
      <Fragment key={index}>
        {closing.test(segment) || opening.test(children.slice(0, index)) ? null : <wbr />}
        {segment}
      </Fragment>
    ))}
  </span>
)
