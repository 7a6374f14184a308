/*
 * Shows the calendar styles with four weeks of fixed days. Each day's look follows from the lists
 * it stands in: one function picks the text colour, another the note, and Day puts both into a
 * cell. Nothing reacts to a tap.
 */
import { ScrollView, Text, View } from 'react-native'
import type { Samples } from '@/components/sample/Samples'
import { CalendarStyles as calendar } from '@/styles/job/CalendarStyles'

const weekdays = ['一', '二', '三', '四', '五', '六', '日']
/** As wide as the days below it. */
const weekday = { width: calendar.dateItem.width, textAlign: 'center' } as const

/**
 * 28 days fill four weeks exactly, so the last row needs no empty cells to keep its spacing.
 */
const days = Array.from({ length: 28 }, (_, index) => index + 1)
const past = [1, 2, 3, 4, 5, 6, 7, 8]
const working = [12, 13, 14]
const chosen = [17, 18]

/**
 * The first match wins, so a day that was both chosen and working would look chosen. Days 9, 10,
 * 11 and others in no list get undefined and keep the colour of the font style.
 */
const textOf = (day: number) => {
  if (chosen.includes(day)) return calendar.selectDateItemText
  if (working.includes(day)) return calendar.workDateItemText
  return past.includes(day) ? calendar.disableDateItemText : undefined
}

const noteOf = (day: number) => {
  if (chosen.includes(day)) return '已选'
  if (working.includes(day)) return '曝光中'
  return day === 9 ? '今天' : ''
}

/**
 * textOf comes last in both arrays because later styles win: it has to override the colour that
 * font and smallFont set.
 */
const Day = ({ day }: { day: number }) => (
  <View style={[calendar.dateItem, chosen.includes(day) && calendar.selectDateItem]}>
    <Text style={[calendar.font, textOf(day)]}>{day}</Text>
    <Text style={[calendar.smallFont, calendar.dateItemBottomText, textOf(day)]}>{noteOf(day)}</Text>
  </View>
)

const samples: Samples = {
  name: 'CalendarStyles',
  states: {
    预约曝光: (
      <View style={{ marginHorizontal: -16, paddingTop: 16, backgroundColor: '#FFFFFF' }}>
        <Text style={[calendar.mediumFont, { paddingHorizontal: 16, paddingBottom: 8 }]}>选择曝光日期</Text>
        <View style={calendar.header}>
          <Text style={calendar.font}>2 月</Text>
          <Text style={calendar.font}>已选 2 天</Text>
        </View>
        <View style={calendar.week}>
          {weekdays.map(name => (
            <Text key={name} style={[calendar.font, weekday]}>
              {name}
            </Text>
          ))}
        </View>
        <ScrollView style={calendar.content}>
          <View style={calendar.date}>
            {days.map(day => (
              <Day key={day} day={day} />
            ))}
          </View>
        </ScrollView>
      </View>
    ),
  },
}
export default samples
