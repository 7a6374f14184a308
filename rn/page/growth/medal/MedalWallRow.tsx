/*
 * Draws one row of the wall, which is either the title of a group or a line of its medals; a title
 * that is undefined makes the difference. Heading and lines share a background and side margins,
 * so that the rows of a group look like one box although the list knows them as separate items.
 * The heading rounds the upper corners and the row marked isLast the lower ones.
 */
import { type ComponentProps, memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { MedalCell } from '@/page/growth/medal/MedalCell'
import type { WallRow } from '@/page/growth/medal/wallRows'
import ornament from '@/resource/growth/medal/ornament.png'

type Props = Omit<WallRow, 'key'> & Omit<ComponentProps<typeof MedalCell>, 'medal'>

const panel = '#E4F0FF14'

const { Heading, Ornament, Title, Row } = makeParts(() => ({
  Heading: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: 12,
    padding: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: panel,
  }),
  Ornament: image({ width: 31, height: 9 }, { mirrored: { transform: [{ scaleX: -1 }] } }),
  Title: text({ flexShrink: 1, fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: '#fff' }),
  Row: view(
    { flexDirection: 'row', marginHorizontal: 12, paddingBottom: 16, backgroundColor: panel },
    { isLast: { marginBottom: 12, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 } },
  ),
}))

/** A part of a group's box: its title, or three of its medals. */
export const MedalWallRow = memo(({ title, medals = [], isLast, ...cell }: Props) =>
  title === undefined ? (
    <Row isLast={isLast}>
      {medals.map((medal, column) => {
        // An empty place draws nothing. Cells are a third of the row wide and start from the left,
        // so in [6, 'empty', 'empty'] the one medal stays in the first column.
        const key = `${column}`
        return medal === 'empty' ? null : <MedalCell key={key} medal={medal} {...cell} />
      })}
    </Row>
  ) : (
    <Heading>
      <Ornament source={ornament} />
      <Title accessibilityRole="header" numberOfLines={1}>
        {title}
      </Title>
      <Ornament source={ornament} mirrored />
    </Heading>
  ),
)
