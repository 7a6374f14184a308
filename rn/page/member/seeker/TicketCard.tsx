/*
 * Draws one ticket as a coloured stub beside up to three lines of text. The status comes from the
 * caller and not from the ticket, and it settles one thing: whether the ticket still looks usable.
 * That flag goes to the card, the stub and the two texts on the stub, which each have a paler look
 * for it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { type Ticket, TicketStatus } from '@/page/member/seeker/tickets'

interface Props {
  ticket: Ticket
  status: TicketStatus
}

/**
 * The second argument of a part holds the styles that apply while the prop of that name is true.
 * Title, Words and Time have no such styles: they fade only through the 0.6 opacity of the Card
 * around them.
 */
const { Card, Stub, Mark, Unit, Lines, Title, Words, Time } = makeParts((tokens, isDark) => ({
  Card: view(
    {
      flexDirection: 'row',
      overflow: 'hidden',
      marginTop: 12,
      marginHorizontal: 16,
      borderRadius: 8,
      backgroundColor: tokens['bg-card'],
    },
    { over: { opacity: 0.6 } },
  ),
  Stub: view(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 80,
      paddingVertical: 18,
      backgroundColor: isDark ? '#33291A' : '#FFF3DC',
    },
    { over: { backgroundColor: tokens['tag-gray-bg'] } },
  ),
  Mark: text(
    { fontSize: 20, fontWeight: '600', lineHeight: 28, color: isDark ? tokens['vip-text'] : '#724418' },
    { over: { color: tokens['common-secondary'] } },
  ),
  Unit: text(
    { fontSize: 12, lineHeight: 17, color: isDark ? tokens['vip-text'] : '#724418' },
    { over: { color: tokens['common-secondary'] } },
  ),
  Lines: view({ flex: 1, justifyContent: 'center', gap: 2, paddingVertical: 12, paddingHorizontal: 12 }),
  Title: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Words: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Time: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

export function TicketCard({ ticket: { title, desc, time_text }, status }: Props) {
  // Used and expired tickets look alike, and so would a status added later.
  const over = status !== TicketStatus.UNUSED
  return (
    <Card over={over}>
      <Stub over={over}>
        <Mark over={over}>曝光</Mark>
        <Unit over={over}>1次</Unit>
      </Stub>
      <Lines>
        <Title numberOfLines={1}>{title || '定向曝光券'}</Title>
        {desc ? <Words numberOfLines={2}>{desc}</Words> : null}
        {time_text ? <Time numberOfLines={1}>{time_text}</Time> : null}
      </Lines>
    </Card>
  )
}
