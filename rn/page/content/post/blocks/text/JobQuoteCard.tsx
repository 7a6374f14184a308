import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { QuoteBox } from '@/page/content/post/blocks/text/QuoteBox'
import { useOpenQuote } from '@/page/content/post/blocks/text/useOpenQuote'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'
import { getPostBlock } from '@/page/content/record/feed/getPostBlock'
import type { PostBlock } from '@/page/content/record/feed/PostBlock'
import job from '@/resource/feed/mark/jobTile.png'

interface Props {
  feed: FeedItem
  /** The block that tells of the job, where the card knows it. */
  post?: Pick<PostBlock, 'job_card' | 'quote_card'>
  scene?: string
  /** Comes before the job opens. */
  onClick?: () => void
  /** Records a tap, in the place of the quote's own record. */
  pingClick?: () => void
  /** A stronger ground, for cards without one of their own. */
  dark?: boolean
  style?: StyleProp<ViewStyle>
}

const { Salary } = makeParts(tokens => ({
  Salary: text({ flexShrink: 0, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: tokens['common-blue'] }),
}))

/** The job that a post offers. */
export function JobQuoteCard({ feed, post = getPostBlock(feed), scene, onClick, pingClick, ...look }: Props) {
  const open = useOpenQuote(feed, scene, pingClick)
  const { job_card, quote_card } = post ?? {}
  if (!job_card) return null

  const { position, title = position, salary, company, city } = job_card
  const target = quote_card?.card?.target || job_card.target
  const press = () => {
    onClick?.()
    open({ ...quote_card, target })
  }
  return (
    <QuoteBox
      picture={job}
      title={title || '查看职位'}
      subtitle={[company, city].filter(Boolean).join(' · ')}
      mark={salary ? <Salary>{salary}</Salary> : null}
      onPress={target ? press : undefined}
      {...look}
    />
  )
}
