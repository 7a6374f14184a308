/*
 * Lays out one job: a scrolling column with the tip, summary, creator, description and whatever
 * the caller puts below, over a fixed bar of buttons. It loads nothing itself, and parts that are
 * not passed leave no gap. Its own state is only whether the full description is open in a modal.
 * Scrolling is reported to the caller as a yes or no, so that it can react when the name leaves
 * the view.
 */
import { type ReactNode, useState } from 'react'
import { KTScrollView } from '@/components/list/KTScrollView'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { InView } from '@/core/exposure/InView'
import type { JobDetail } from '@/page/job/detail/jobDetailRequests'
import { JobCreator } from '@/page/job/detail/piece/JobCreator'
import { JobDescriptionModal } from '@/page/job/detail/piece/JobDescriptionModal'
import { JobSummary } from '@/page/job/detail/piece/JobSummary'

interface Props {
  job: NonNullable<JobDetail['job']>
  creator?: JobDetail['job_user_card']
  /** Without it nothing is said of who has put up the job. */
  onCreator?: () => void
  /** The name of the job is scrolled out of sight, or back. */
  onScrollPast?: (isPast: boolean) => void
  /** Above the job. */
  tip?: ReactNode
  /** In the bar below it. */
  buttons?: ReactNode
  /** Below the description. */
  children?: ReactNode
}

/**
 * The bar adds `PADDING_BOTTOM` to its own 8, which keeps the buttons clear of the lower edge of
 * the screen.
 */
const { Frame, Tip, Section, Heading, Words, More, MoreText, Bar } = makeParts(tokens => ({
  Frame: view({ flex: 1 }),
  Tip: view({ padding: 12, paddingBottom: 8 }),
  Section: view({ marginBottom: 8, padding: 16, backgroundColor: tokens['bg-card'] }),
  Heading: text({ marginBottom: 8, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Words: text({ fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
  More: touchable({ alignSelf: 'center', marginTop: 8 }),
  MoreText: text({ fontSize: 14, lineHeight: 22, color: tokens['common-blue'] }),
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 8,
    paddingBottom: 8 + PADDING_BOTTOM,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * A scroll offset of exactly 44 still counts as the name being in view; anything above it counts
 * as past. The caller hears this on each scroll event, so its handler should be cheap when the
 * answer stays the same.
 */
const nameHeight = 44
/**
 * Both the cut of the text and the offer to see all of it use this number, so they have to change
 * together.
 */
const shownLines = 14
/**
 * An assumed number of characters to a line. It goes with the font size and side padding of the
 * description.
 */
const lineLength = 24

/**
 * Estimates the lines from the text without measuring the layout. Each paragraph is rounded up to
 * whole lines, and an empty one still takes one. Paragraphs of 2, 0 and 50 characters give 1 + 1 +
 * 3 = 5. A single paragraph of 336 characters makes 14 lines and gets no button; with 337 it makes
 * 15 and gets one.
 */
const countLines = (words: string) =>
  words.split('\n').reduce((lines, { length }) => lines + Math.max(1, Math.ceil(length / lineLength)), 0)

/** One job: what it is, who has put it up, and a way to say that one is interested. */
export function JobDetailView({ job, creator, onCreator, onScrollPast, tip, buttons, children }: Props) {
  // The modal stays mounted and only its `visible` changes.
  const [isOpen, setOpen] = useState(false)
  // Missing or empty, the description takes its whole section with it, heading included.
  const { description } = job
  return (
    <Frame>
      <InView mode="scrollView">
        <KTScrollView
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onScrollPast?.(nativeEvent.contentOffset.y > nameHeight)}
        >
          {tip ? <Tip>{tip}</Tip> : null}
          <Section>
            <JobSummary job={job} />
            {onCreator ? <JobCreator job={job} creator={creator} onPress={onCreator} /> : null}
          </Section>
          {description ? (
            <Section>
              <Heading>职位描述</Heading>
              <Words selectable numberOfLines={shownLines}>
                {description}
              </Words>
              {countLines(description) > shownLines ? (
                <More hitSlop={8} onPress={() => setOpen(true)}>
                  <MoreText>查看完整描述</MoreText>
                </More>
              ) : null}
            </Section>
          ) : null}
          {children}
        </KTScrollView>
      </InView>
      {buttons ? <Bar>{buttons}</Bar> : null}
      <JobDescriptionModal visible={isOpen} handleJobDetailModalChange={() => setOpen(false)} jobDetail={job} />
    </Frame>
  )
}
