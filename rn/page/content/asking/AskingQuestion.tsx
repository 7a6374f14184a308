/*
 * Draws the head of the question page from a single header record: the company, the title, the
 * text, the images, and a line of counts beside a follow button. It holds no state and sends
 * nothing itself. Following is left to `submitConcern`, whose promise tells the button what holds
 * afterwards.
 */
import { useMemo } from 'react'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'
import { openCompany } from '@/core/navigation/openers/openCompany'
import { formatNumber } from '@/core/util/counts'
import type { AskingHeader } from '@/page/content/asking/AskingAnswer'
import { NameLine } from '@/page/content/gossip/card/question/QuestionBody'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { CardText } from '@/page/post/blocks/text/CardText'

interface Props {
  header: AskingHeader
  /** Follows the question, or no longer. Answers what holds then. */
  submitConcern: (isFollowed: boolean) => Promise<boolean>
}

/**
 * In `Company`, `alignSelf` keeps the touchable area as wide as its content instead of the whole
 * card, and `maxWidth` stops a long name at the card's edge.
 */
const { Card, Company, Title, Foot, Stat } = makeParts(tokens => ({
  Card: view({ gap: 12, padding: 16, paddingBottom: 12, marginBottom: 8, backgroundColor: tokens['bg-card'] }),
  Company: part(TapBox, { alignSelf: 'flex-start', maxWidth: '100%' }),
  Title: text({ fontSize: 19, fontWeight: 'bold', lineHeight: 28, color: tokens['common-primary'] }),
  Foot: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Stat: text({ flex: 1, fontSize: 13, color: tokens['common-secondary'] }),
}))

/** What is asked, and of whom. */
export function AskingQuestion({ header, submitConcern }: Props) {
  // `text` is unpacked as `words`, because `text` is already the imported function that makes
  // styled parts.
  const { id, webcid, company, clogo, title, text: words, imgs, is_my_concern } = header
  const { time_str, follow_count = 0, feeds_count = 0 } = header
  // Gives FeedImageGrid the question in the form of a feed, with title and images under `style49`.
  // The memo keeps one object until one of the three values changes.
  const feed = useMemo(() => ({ id, style49: { title, imgs } }), [id, title, imgs])
  // A missing count is taken as 0 and still shown. Only a missing time is dropped by the filter
  // below, and the line then starts with the followers, without a stray dot.
  const counts = [time_str, `${formatNumber(follow_count)}人关注`, `${formatNumber(feeds_count)}条讨论`]
  // Without a name the company row is left out; with a name but no `webcid` it is drawn but
  // disabled. The second test in `onPress` also narrows the type for openCompany.
  return (
    <Card>
      {company ? (
        <Company
          disabled={!webcid}
          pressThrottle={500}
          onPress={() => webcid && openCompany({ webcid, from: 'asking_detail' })}
        >
          <NameLine header={{ icon: clogo, title: `问${company}员工` }} />
        </Company>
      ) : null}
      <Title accessibilityRole="header">{title}</Title>
      <CardText text={words} fontSize={16} lineSpace={3} numberOfLines={0} />
      <FeedImageGrid images={imgs} isHidden={false} feed_data={feed} />
      <Foot>
        <Stat numberOfLines={1}>{counts.filter(Boolean).join(' · ')}</Stat>
        <FollowButtonView followed={is_my_concern} fetchFollow={submitConcern} />
      </Foot>
    </Card>
  )
}
