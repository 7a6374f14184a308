/*
 * Draws a post's job as a tile with title, company, city and salary, plus a button to express
 * interest where the member may apply. The outer component finds the job in the post's block and
 * draws nothing without one; the inner one holds the hooks and the tracking. `from` picks the
 * events that are recorded and also goes along with an application. A tap records first and opens
 * the job last.
 */
import { observer } from 'mobx-react-lite'
import type { StyleProp, ViewStyle } from 'react-native'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { logSchema, mergePings } from '@/core/tracking/pingUrls'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ExpressInterestButton } from '@/page/job/card/ExpressInterestButton'
import { useFollowedJob } from '@/page/job/card/followJobs'
import { getJobStatus, JOB_JUDGE_STATUS } from '@/page/job/jobStatus'
import { showInterest } from '@/page/job/showInterest'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { QuoteBox } from '@/page/post/blocks/text/QuoteBox'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getPostBlock } from '@/page/record/feed/getPostBlock'
import type { JobCard, PostBlock } from '@/page/record/feed/PostBlock'
import jobTile from '@/resource/feed/mark/jobTile.png'

interface Props {
  feed: FeedItem
  /** The block that tells of the job, where the card knows it. */
  post?: Pick<PostBlock, 'job_card' | 'quote_card'>
  /** Where the card stands: "profile_detail", "profile_detail_promotion", or a feed. */
  from?: string
  /**
   * When left out, the job's own status decides; an explicit false wins over that status.
   */
  isClosed?: boolean
  /** The card's place in its list. */
  idx?: number
  /** Comes before the job opens. */
  onClick?: () => void
  /** Records a tap for the card around it. */
  pingClick?: () => void
  /** A stronger ground, for cards without one of their own. */
  dark?: boolean
  style?: StyleProp<ViewStyle>
}

/** The job that a post offers. */
export function FeedJobCard({ feed, post = getPostBlock(feed), ...place }: Props) {
  // The block is looked up only when `post` is undefined. The empty object keeps the destructuring
  // from throwing when the lookup finds nothing.
  const { job_card, quote_card } = post ?? {}
  return job_card ? <OfferedJob feed={feed} job={job_card} quote={quote_card} {...place} /> : null
}

/**
 * `flexShrink: 0` keeps the salary whole when the row gets tight.
 */
const { Salary } = makeParts(tokens => ({
  Salary: text({ flexShrink: 0, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: tokens['common-blue'] }),
}))

interface OfferedJobProps extends Omit<Props, 'post'> {
  job: JobCard
  quote: PostBlock['quote_card']
}

const OfferedJob = observer(function OfferedJob({ feed, job, quote, from, idx, ...props }: OfferedJobProps) {
  // `Number()` lets a status that came as a numeric string match the numeric constant.
  const { isClosed = Number(job.status) === JOB_JUDGE_STATUS.JOB_CLOSED, onClick, pingClick, dark, style } = props
  const context = usePageContext()
  const { req = {} } = context
  // `position` must stand before `title`, whose default reads it. The default covers only a
  // missing title: an empty one stays empty here and is drawn as "查看职位", even when there is a
  // position.
  const { position, title = position, salary, company, city } = watchRecord(job)
  // `||` passes over an empty target too. With neither target the tile gets no `onPress`, so
  // `open` never runs without a route.
  const target = job.target || quote?.card?.target
  const fid = feed.id
  useFollowedJob(job)

  const tellShown = () => {
    if (from === 'profile_detail') {
      contact_detail_new_ping({ event_name: 'profile_detail.job_feed_card.show', req, fid, isClosed })
    } else trackEvent('main_feed_list.job_card.show', { scene: from, fid })
  }
  // The promotion event carries the index but no post id; the profile event carries both, and
  // whether the job is closed.
  const tellClick = () => {
    if (from === 'profile_detail') {
      contact_detail_new_ping({ event_name: 'profile_detail.job_feed_card.click', req, fid, isClosed, idx })
    } else if (from === 'profile_detail_promotion') {
      contact_detail_new_ping({ event_name: 'profile_detail.job_promo.click', req, idx })
    } else trackEvent('main_feed_list.job_card.click', { scene: from, fid })
  }
  // Both click ping fields of the quote are merged into one call. Opening comes last, so the
  // records and `onClick` have run before the page changes.
  const open = useTapOnce(() => {
    tellClick()
    pingClick?.()
    logSchema(context, mergePings(quote?.click_ping, quote?.click_pings))
    onClick?.()
    openSchemaThrottle(context, target)
  })

  // The click is recorded before the request, so it counts even when `showInterest` fails.
  const { send } = useSending(async () => {
    contact_detail_new_ping({ event_name: 'job_feed_card.show_interest.click', req })
    // What it lacks is told to the member, and to no record.
    await showInterest({ context, job, fr: from || 'feed_job_card', track: () => {} })
  })
  // The right to delete the post is taken as the sign of ownership. The test is strict, so a post
  // without `config` counts as someone else's.
  const isOwn = feed.config?.can_delete === 1
  // A closed job loses only the button; its tile still opens when there is a target.
  const canApply = job.ejid && !isOwn && !isClosed
  return (
    <FirstShowView onFirstShow={tellShown}>
      <QuoteBox
        picture={jobTile}
        title={title || '查看职位'}
        subtitle={[company, city].filter(Boolean).join(' · ')}
        mark={salary ? <Salary>{salary}</Salary> : null}
        action={
          canApply ? (
            <ExpressInterestButton hasExpressed={getJobStatus(job) === 'delivered'} handleSendResume={send} />
          ) : null
        }
        onPress={target ? open : undefined}
        dark={dark}
        style={style}
      />
    </FirstShowView>
  )
})
