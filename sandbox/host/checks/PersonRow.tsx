/*
 * Draws a person as an avatar beside two lines of text, and opens `PersonPage` with the person's
 * `id` when tapped.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { Person } from './people'

/**
 * `Words` takes the width that the avatar leaves, so a long name is cut at its one line and does
 * not widen the row.
 */
const { Row, Words, Name, Position } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Words: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
  Position: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/**
 * Takes the fields of a person as its own props. Company and position are joined only where they
 * hold something: both give "company · position", one alone gives just that text, with no stray
 * dot.
 */
export function PersonRow({ id, name, position, company, avatar }: Person) {
  const page = usePageContext()
  return (
    <Row onPress={() => openSchemaThrottle(page, screenRoute('PersonPage', { id }))}>
      <Avatar uri={avatar} size={40} shape="round" />
      <Words>
        <Name numberOfLines={1}>{name}</Name>
        <Position numberOfLines={1}>{[company, position].filter(Boolean).join(' · ')}</Position>
      </Words>
    </Row>
  )
}
