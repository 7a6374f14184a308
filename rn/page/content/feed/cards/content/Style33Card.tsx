import { LinkColumns } from '@/page/content/feed/cards/content/LinkColumns'
import { LinkScroller } from '@/page/content/feed/cards/content/LinkScroller'
import { OlderCardFrame, type OlderCardProps } from '@/page/content/feed/cards/content/OlderCardFrame'
import { FeedUnwill } from '@/page/post/FeedUnwill'

/** The looks, by the server's number. */
const looks = new Map([
  [1, LinkColumns],
  [2, LinkScroller],
])

/** A set of headlines that each lead somewhere else. */
export function Style33Card({ data, idx }: OlderCardProps) {
  const { style33: block } = data
  const Look = looks.get(block?.style_type ?? 0)
  if (!block || !Look) return null

  const style = !block.title && FeedUnwill.canShowUnwill(data) ? belowControl : undefined
  const renderContentWithoutTouchable = () => <Look block={block} style={style} />
  return <OlderCardFrame {...{ data, idx, renderContentWithoutTouchable }} />
}

/** The control stands beside the title. Without one it would lie over the links. */
const belowControl = { paddingTop: 42 }
