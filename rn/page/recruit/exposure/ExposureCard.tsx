/*
 * Shows the card that the exposure pages put their content in, and the head that says which
 * position the content is about. The card takes its colours from the theme tokens and leaves its
 * content to the caller. The head is laid out as a row: its lines of text take up the free width,
 * and whatever the caller passes as children stands to their right.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { ExposedPosition } from '@/page/recruit/exposure/superExposureApi'

const { ExposureCard, Head, Lines, Name, Line } = makeParts(tokens => ({
  ExposureCard: view({
    gap: 16,
    marginHorizontal: 12,
    marginBottom: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Head: view({ flexDirection: 'row', alignItems: 'flex-start', gap: 12 }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Line: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

export { ExposureCard }

interface Props {
  position: ExposedPosition
  /** A further line. */
  note?: string
  /** Beside the name. */
  children?: ReactNode
}

/** Which position it is about. */
export function PositionHead({ position, note, children }: Props) {
  const { name, company, province, degree_str, work_time_str } = position
  // Fields that are missing or empty drop out before joining, so no separator stands alone: a
  // company, no province and "本科" give "company · 本科". With none of the four, the result is an
  // empty string and the line is left out.
  const facts = [company, province, degree_str, work_time_str].filter(Boolean).join(' · ')
  return (
    <Head>
      <Lines>
        <Name numberOfLines={1}>{name || '职位'}</Name>
        {facts ? <Line numberOfLines={1}>{facts}</Line> : null}
        {note ? <Line>{note}</Line> : null}
      </Lines>
      {children}
    </Head>
  )
}
