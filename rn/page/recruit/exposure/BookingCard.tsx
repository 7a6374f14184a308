/*
 * Draws one booking as a card: the position with its dates and status, three counts side by side,
 * and a button if the status allows for one. The status is looked up in `EXPOSURE_STATUS`, which
 * supplies the button's text. The card does not decide what the button does; it hands the whole
 * booking to `onAction`, and the owner has to tell the cases apart.
 */
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { BookingStatus } from '@/page/recruit/exposure/BookingStatus'
import { ExposureCard, PositionHead } from '@/page/recruit/exposure/ExposureCard'
import type { ExposureItem } from '@/page/recruit/exposure/superExposureApi'
import { EXPOSURE_STATUS } from '@/page/recruit/recruiterConstants'

interface Props {
  booking: ExposureItem
  onAction: (booking: ExposureItem) => void
}

/**
 * With `flex: 1` the tiles share the width evenly, however long their counts are.
 */
const { Results, Tile, Count, Label, Action } = makeParts(tokens => ({
  Results: view({ flexDirection: 'row', gap: 8 }),
  Tile: view({ flex: 1, padding: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Label: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Count: text({ marginTop: 4, fontSize: 18, fontWeight: '600', lineHeight: 25, color: tokens['common-primary'] }),
  Action: view({ alignItems: 'flex-end' }),
}))

const { Word } = makeParts(tokens => ({
  Word: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** Days that were booked for a position, what came of them, and what can be done about them. */
export function BookingCard({ booking, onAction }: Props) {
  const { tokens } = useTheme()
  // A booking without an end counts as one day, since the end falls back to the beginning. Equal
  // dates are shown once, different ones as a span: '2030-05-01' and '2030-05-03' give '2030-05-01
  // 至 2030-05-03'. With no dates at all the note is empty.
  const { status, begin_date = '', end_date = begin_date, job_info = {} } = booking
  // Undefined for a status that is not in the table as well as for one without an action; in both
  // cases the button is left out.
  const actionText = EXPOSURE_STATUS.find(state => state.status === status)?.actionText
  // The labels double as keys below, so they have to differ. `as const` keeps the icon names
  // literal, as `kind` needs them. A count that is missing is shown as 0.
  const results = [
    { label: '置顶', count: booking.exposure_count, icon: 'crown' },
    { label: '访问', count: booking.visitor_count, icon: 'face' },
    { label: '投递', count: booking.delivery_count, icon: 'share' },
  ] as const
  return (
    <ExposureCard>
      <PositionHead position={job_info} note={begin_date === end_date ? begin_date : `${begin_date} 至 ${end_date}`}>
        <BookingStatus status={status} />
      </PositionHead>
      <Results>
        {results.map(({ label, count = 0, icon }) => (
          <Tile key={label}>
            <Label>
              <Word>{label}</Word>
              <IconPicture kind={icon} size={12} color={tokens['common-tertiary']} />
            </Label>
            <Count numberOfLines={1}>{count}</Count>
          </Tile>
        ))}
      </Results>
      {actionText ? (
        <Action>
          <Button type="button_s_exact_gray_round" pressThrottle={500} onClick={() => onAction(booking)}>
            {actionText}
          </Button>
        </Action>
      ) : null}
    </ExposureCard>
  )
}
