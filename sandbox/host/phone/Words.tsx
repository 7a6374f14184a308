import { Fragment } from 'react'

const segmenter = new Intl.Segmenter('zh', { granularity: 'word' })

/** A text whose lines end between two words. By itself the browser ends them after any Chinese letter. */
export const Words = ({ children }: { children: string }) => (
  <span style={{ wordBreak: 'keep-all', overflowWrap: 'anywhere' }}>
    {[...segmenter.segment(children)].map(({ segment, index }) => (
      <Fragment key={index}>
        {segment}
        <wbr />
      </Fragment>
    ))}
  </span>
)
