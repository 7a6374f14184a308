/*
 * Shows a member's punches in a topic: the number of days, a strip of the last seven, and links
 * for a reminder and for sharing. Both the number and the strip come from the same list of dates,
 * but the number takes in all of them and the strip only those within its week. The reminder is
 * sent from here, while sharing and a press on today are left to the parent. No punches are kept
 * here, so a new one shows once the parent passes a changed topic.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { calendarRemindApi } from '@/page/content/topic/api/globalTopicApi'
import { punchDays } from '@/page/content/topic/detail/punchDays'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'

interface Props {
  topic: GlobalTopicHeaderData
  onCalendarTodayPress: () => void
  onPressPunchShare: () => void
}

/**
 * `isToday` sets only the border and `isPunched` only the fill, so a day that is both shows both.
 */
const { Card, Line, Count, Link, Days, Day, Weekday, Mark, MarkText } = makeParts(tokens => ({
  Card: view({ marginTop: 12, padding: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 16 }),
  Count: text({ flex: 1, fontSize: 14, fontWeight: '500', color: tokens['common-primary'] }),
  Link: text({ fontSize: 13, color: tokens['common-blue'] }),
  Days: view({ flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 }),
  Day: touchable({ alignItems: 'center', gap: 6 }),
  Weekday: text({ fontSize: 11, color: tokens['common-tertiary'] }),
  Mark: view(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 30,
      height: 30,
      borderRadius: 15,
      backgroundColor: tokens['tag-gray-bg'],
    },
    {
      isToday: { borderWidth: 1, borderColor: tokens['common-blue'] },
      isPunched: { backgroundColor: tokens['common-main'] },
    },
  ),
  MarkText: text({ fontSize: 12, color: tokens['common-secondary'] }, { isPunched: { color: 'white' } }),
}))

/** A word of our own for the campaigns in which members write every day. */
const activity_type = 'punch_card'

/** On which days the member has written into the topic. */
export function PunchCard({ topic, onCalendarTodayPress, onPressPunchShare }: Props) {
  // A topic without punch info counts as one without dates: the number is 0, no day is marked and
  // the link for sharing is left out.
  const { punch_card_dates: dates = [] } = topic.user_punch_card_info ?? {}
  // The toast waits for the reply, since it promises a reminder. A falsy reply brings no toast
  // from here.
  const { send: remind } = useSending(async () => {
    if (await calendarRemindApi({ activity_id: topic.id ?? '', activity_type })) toast('每天会提醒你来打卡')
  })
  // The Set is there because several dates can name the same day: three entries of which two are
  // equal read as 2 days. The link for sharing needs at least one entry. In the strip, past days
  // are disabled and only today can be pressed.
  return (
    <Card>
      <Line>
        <Count>{`已打卡 ${new Set(dates).size} 天`}</Count>
        <Link accessibilityRole="button" suppressHighlighting onPress={remind}>
          提醒我
        </Link>
        {dates.length > 0 ? (
          <Link accessibilityRole="button" suppressHighlighting onPress={onPressPunchShare}>
            晒打卡
          </Link>
        ) : null}
      </Line>
      <Days>
        {punchDays(dates).map(({ date, name, number, isToday, isPunched }) => (
          <Day
            key={date}
            accessibilityLabel={`${date}${isPunched ? ' 已打卡' : ''}`}
            disabled={!isToday}
            onPress={onCalendarTodayPress}
          >
            <Weekday>{name}</Weekday>
            <Mark isToday={isToday} isPunched={isPunched}>
              <MarkText isPunched={isPunched}>{number}</MarkText>
            </Mark>
          </Day>
        ))}
      </Days>
    </Card>
  )
}
