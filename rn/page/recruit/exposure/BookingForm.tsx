/*
 * Lays out the booking page's content from data that was loaded and a plan that was made
 * elsewhere; it keeps no state of its own. The position stays on top in every case. Below it comes
 * one of three things: an error that can be retried, a notice that no date is available, or the
 * choice of a duration with the calendar that shows the resulting days. A tap on a duration goes
 * up through `chooseDuration`, and the new `chosen`, `dates` and `lack` come back as props.
 */
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { BookingPlan } from '@/page/recruit/exposure/bookingPlan'
import { DurationChoice } from '@/page/recruit/exposure/DurationChoice'
import { ExposureCalendar } from '@/page/recruit/exposure/ExposureCalendar'
import { ExposureCard, PositionHead } from '@/page/recruit/exposure/ExposureCard'
import type { BookingData } from '@/page/recruit/exposure/loadBookingData'
import { RecentlyExpired } from '@/page/recruit/recruiterConstants'

/**
 * Joins what the server told (`BookingData`) with what follows from the choice (`BookingPlan`), so
 * the owner can spread both into the form.
 */
interface Props extends BookingData, BookingPlan {
  chooseDuration: (index: number) => void
  /** Loads all of it anew. */
  retry: () => void
}

/**
 * Only `Hint` may shrink, so in a narrow heading the hint gives way and the title keeps its width.
 */
const { Heading, Title, Hint, Lack } = makeParts(tokens => ({
  Heading: view({ flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 }),
  Title: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Hint: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Lack: text({ fontSize: 12, lineHeight: 17, color: tokens['common-red'] }),
}))

/** The position, for how many days it is to stand at the top, and which these are. */
export function BookingForm({ positionData, balance, beginDate, chooseDuration, errorMsg, retry, ...booking }: Props) {
  // `lack` is a text that stands under the durations while it is not empty. `dates` are the days
  // that the calendar marks as chosen.
  const { available_date, unavailable_date, work_date, options, chosen, dates, lack } = booking
  // The error is tested before the empty list. The other way round, a failed load that left no
  // dates would read as an expired position and offer no retry.
  return (
    <>
      <ExposureCard>
        <PositionHead position={positionData} />
      </ExposureCard>
      {errorMsg ? (
        <ExposureCard>
          <BlockLoader status="error" loaderErrorTitle={errorMsg} onErrorClick={retry} />
        </ExposureCard>
      ) : available_date.length === 0 ? (
        <ExposureCard>
          <EmptyPageView title={RecentlyExpired.title} subtitle={RecentlyExpired.subTitle} />
        </ExposureCard>
      ) : (
        <>
          <ExposureCard>
            <Heading>
              <Title accessibilityRole="header">置顶天数</Title>
              <Hint>{`剩余${balance}张超级曝光卡`}</Hint>
            </Heading>
            <DurationChoice options={options} chosen={chosen} onChoose={chooseDuration} />
            {lack ? <Lack>{lack}</Lack> : null}
          </ExposureCard>
          <ExposureCard>
            <Heading>
              <Title accessibilityRole="header">置顶日期</Title>
              {beginDate ? <Hint>{`最早 ${beginDate.label}`}</Hint> : null}
            </Heading>
            <ExposureCalendar chosen={dates} unavailable={unavailable_date} working={work_date} />
          </ExposureCard>
        </>
      )}
    </>
  )
}
