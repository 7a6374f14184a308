import dayjs from 'dayjs'
import type { ReactNode } from 'react'
import { DashedLine } from '@/components/layout/DashedLine'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  index: number
  /** In seconds, of this row and of the one above. */
  publish_time?: number
  prev_publish_time?: number
  hasLine?: boolean
  children?: ReactNode
}

const { Row, Line, PublishDayView, PublishDay } = makeParts(tokens => ({
  Row: view({ paddingLeft: 20, backgroundColor: tokens['bg-card'] }),
  Line: part(DashedLine, { position: 'absolute', top: 0, bottom: 0, left: 15, width: 1 }, { first: { top: 16 } }),
  PublishDayView: view({ height: 36, justifyContent: 'center', paddingLeft: 12 }),
  PublishDay: text({ fontSize: 12, color: tokens['common-tertiary'] }),
}))

/** Whether a row begins another day than the one above. The first one never does. */
export function startsDay({ index, publish_time, prev_publish_time }: Omit<Props, 'children'>) {
  const time = dayjs.unix(publish_time ?? 0)
  if (index === 0 || !publish_time || !time.isValid()) return false
  return !(prev_publish_time && time.isSame(dayjs.unix(prev_publish_time), 'day'))
}

/** A row of a list that goes back day by day. */
export function DayTimeline({ hasLine = true, children, ...row }: Props) {
  const { tokens, isDark } = useTheme()
  const { index, publish_time = 0 } = row
  return (
    <Row>
      {hasLine ? (
        <Line
          first={index === 0}
          dashColor={isDark ? tokens['common-disabled'] : '#D1D3DE'}
          dashLength={1.5}
          gapRatio={1}
        />
      ) : null}
      {startsDay(row) ? (
        <PublishDayView>
          <PublishDay>{dayjs.unix(publish_time).format('YYYY-MM-DD')}</PublishDay>
        </PublishDayView>
      ) : null}
      {children}
    </Row>
  )
}
