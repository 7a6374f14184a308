import type { ReactNode } from 'react'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { RecordStatus } from '@/core/list/useRecord'

interface Props<Data> {
  title?: string
  /** At the end of the title's line. */
  aside?: ReactNode
  record: RecordStatus<Data>
  children: (data: Data) => ReactNode
}

const { Card, TitleRow, Title } = makeParts(tokens => ({
  Card: view({ marginTop: 8, padding: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  TitleRow: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 }),
  Title: text({ fontSize: 16, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
}))

/** A part of the creator centre that loads by itself. One with nothing to say is left out. */
export const CenterBlock = <Data,>({ title, aside, record, children }: Props<Data>) =>
  record.status === 'empty' ? null : (
    <Card>
      {title ? (
        <TitleRow>
          <Title accessibilityRole="header">{title}</Title>
          {aside}
        </TitleRow>
      ) : null}
      <RecordLoader record={record}>{children}</RecordLoader>
    </Card>
  )
