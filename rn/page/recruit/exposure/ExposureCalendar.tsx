/*
 * Draws the days of the booking window as a calendar for looking at only: no day reacts to a tap.
 * `getLatestDate` supplies the days with their tags, and `chunk` cuts them into rows of seven.
 * Each day is then looked up in the three lists of dates, which settle its colour and the note
 * below it. Chosen days come from outside, as the duration decides them.
 */
import { chunk } from 'es-toolkit'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { getLatestDate } from '@/core/util/days'
import { windowLength } from '@/page/recruit/exposure/exposureDates'
import { CalendarStyles } from '@/styles/job/CalendarStyles'

interface Props {
  /** ISO dates. */
  chosen: readonly string[]
  /**
   * Compared as plain text with the dates of the window, so all three lists must use the same
   * form, with leading zeros.
   */
  unavailable: readonly string[]
  /** The position stands at the top on these. */
  working: readonly string[]
}

const { font, smallFont, dateItem, dateItemBottomText, selectDateItem } = CalendarStyles

/**
 * `flex` and `width` stand after `dateItem` to override its size, so the days of a row share the
 * width and line up with the names above. A row of fewer than seven would stretch its days.
 */
const { Week, Day, Name, DayNumber, Note } = makeParts(tokens => ({
  Week: view({ flexDirection: 'row', gap: 4 }),
  Day: view({ ...dateItem, flex: 1, width: 'auto' }, { chosen: selectDateItem }),
  Name: text({ ...font, flex: 1, marginBottom: 4, textAlign: 'center', color: tokens['common-tertiary'] }),
  DayNumber: text(
    { ...font, color: tokens['common-primary'] },
    {
      off: { color: tokens['common-disabled'] },
      working: { color: tokens['common-blue'] },
      chosen: { fontWeight: '500', color: tokens['common-text-white'] },
    },
  ),
  Note: text(
    { ...smallFont, ...dateItemBottomText, color: tokens['common-tertiary'] },
    { working: { color: tokens['common-blue'] }, chosen: { color: tokens['common-text-white'] } },
  ),
}))

/** The days that can be booked, in whole weeks. */
export function ExposureCalendar({ chosen, unavailable, working }: Props) {
  // The names are fixed from Monday to Sunday, so the columns are right only if the window begins
  // on a Monday.
  return (
    <>
      <Week aria-hidden>
        {[...'一二三四五六日'].map(name => (
          <Name key={name}>{name}</Name>
        ))}
      </Week>
      {chunk(getLatestDate({ days: windowLength }), 7).map(week => (
        <Week key={week[0]?.date}>
          {week.map(({ date, tag }) => {
            // Parsing drops the leading zeros: '2030-03-09' is labelled '9'. The first of a month
            // names the month instead, so '2030-03-01' becomes '3月'.
            const [, month, day] = date.split('-').map(part => parseInt(part, 10))
            const label = day === 1 ? `${month}月` : String(day)
            const isChosen = chosen.includes(date)
            const isWorking = working.includes(date)
            const isFull = unavailable.includes(date)
            // The first match wins, as there is room for one note: a chosen day that is also full
            // reads '已选', and today reads '今天' only if nothing else applies.
            const note = isChosen ? '已选' : isWorking ? '已预约' : isFull ? '约满' : tag === 'today' ? '今天' : ''
            // The number is greyed for each tag but 'valid', and so for today as well, even when
            // it is not full.
            return (
              <Day key={date} chosen={isChosen}>
                <DayNumber off={tag !== 'valid' || isFull} working={isWorking} chosen={isChosen}>
                  {label}
                </DayNumber>
                <Note working={isWorking} chosen={isChosen}>
                  {note}
                </Note>
              </Day>
            )
          })}
        </Week>
      ))}
    </>
  )
}
