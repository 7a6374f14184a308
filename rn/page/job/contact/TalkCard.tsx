/*
 * Draws one talk as a row: avatar with an unread dot, name and time, career, last words and tags.
 * The fields are read through watchRecord inside an observer, because the store updates a talk in
 * place after the member returns from it, leaving the list array as it was. A tap opens the host's
 * chat for the same person and talk.
 */
import { uniq } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { watchRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CommunicationRecord } from '@/page/job/contact/CommunicationRecord'
import { openHostChat } from '@/page/job/contact/openJobChat'

const { Card, Words, Line, Name, Time, Career, Tags, Tag } = makeParts(tokens => ({
  Card: touchable({ flexDirection: 'row', gap: 10, paddingVertical: 12, paddingHorizontal: 8 }),
  Words: view({ flex: 1, gap: 2 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Name: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Time: text({ marginLeft: 'auto', fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Career: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Tags: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 4 }),
  Tag: text({
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
}))

/** Somebody with whom the member has talked about a job, and what was said last. */
export const TalkCard = observer(function TalkCard({ talk }: { talk: CommunicationRecord }) {
  // What is not named here gathers in last, from which only time_desc and desc are used below.
  const {
    mid,
    uid,
    anonymous,
    name,
    avatar,
    company,
    position,
    job_name,
    is_new,
    tags = [],
    ...last
  } = watchRecord(talk)
  // The talk's mid goes along with uid, and anonymous becomes a boolean that is true for 1 alone.
  const open = useTapOnce(() => openHostChat(uid, { mid, isAnonymous: anonymous === 1 }))
  // The words serve as React keys below, so repeats must go; empty ones would draw blank tags. For
  // example 'A', 'A' and an empty text leave just 'A'.
  const words = uniq(tags.map(({ text }) => text)).filter(Boolean)
  // Filtering before joining avoids a stray dot: with a company but no position, the company
  // stands alone, and with neither the result is empty and the line is left out.
  const career = [company, position].filter(Boolean).join('·')
  // The line of last words is drawn even when job_name and desc are both missing, unlike the
  // career and the tags. With only desc there are no brackets before it.
  return (
    <Card activeOpacity={0.6} onPress={open}>
      <CountBadge dot show={Boolean(is_new)}>
        <ContactAvatar contact={{ name, avatar }} avatar_size="m" />
      </CountBadge>
      <Words>
        <Line>
          <Name numberOfLines={1}>{name}</Name>
          <Time>{last.time_desc}</Time>
        </Line>
        {career ? <Career numberOfLines={1}>{career}</Career> : null}
        <Career numberOfLines={1}>{[job_name && `【${job_name}】`, last.desc].filter(Boolean).join('')}</Career>
        {words.length > 0 ? (
          <Tags>
            {words.map(word => (
              <Tag key={word}>{word}</Tag>
            ))}
          </Tags>
        ) : null}
      </Words>
    </Card>
  )
})
