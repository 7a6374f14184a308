/*
 * Lays out moods in rows of five, as radio buttons, and hands the pressed one to the caller. It
 * keeps no choice of its own: what is marked depends on `selected` alone, so the caller has to
 * pass the new mood back.
 */
import { chunk } from 'es-toolkit'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import type { Mood } from '@/page/content/publish/mood/moodApi'

interface Props {
  moods?: readonly Mood[]
  selected?: Mood
  onSelect: (mood: Mood) => void
}

/**
 * Sets both the length of a row and the width of an item, 100 / 5 = 20%. Twelve moods make rows of
 * 5, 5 and 2, and the last two keep their column width.
 */
const inRow = 5

const { Heading, Row, Item, Ground, Picture, Name } = makeParts(tokens => ({
  Heading: text({
    marginBottom: 12,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    color: tokens['common-primary'],
  }),
  Row: view({ flexDirection: 'row' }),
  Item: touchable({ alignItems: 'center', width: `${100 / inRow}%`, paddingBottom: 8 }),
  Ground: view(
    { alignItems: 'center', justifyContent: 'center', width: 48, height: 48, borderRadius: 24 },
    { selected: { backgroundColor: tokens['common-blue-bg'] } },
  ),
  Picture: image({ width: 30, height: 30 }),
  // Its line stays free, so that a choice moves nothing.
  Name: text({ height: 18, marginTop: 2, fontSize: 12, lineHeight: 18, color: tokens['common-blue'] }),
}))

export const MoodGrid = ({ moods = [], selected, onSelect }: Props) => (
  <>
    <Heading>选择你的心情</Heading>
    {chunk(moods, inRow).map(row => (
      <Row key={row[0]?.id} accessibilityRole="radiogroup">
        {row.map(mood => {
          // Compared by id, so another object for the same mood is still marked. The name is drawn
          // only for that one; the others keep it as their label.
          const isSelected = mood.id === selected?.id
          return (
            <Item
              key={mood.id}
              activeOpacity={0.8}
              accessibilityRole="radio"
              accessibilityLabel={mood.brief_title}
              aria-checked={isSelected}
              onPress={() => onSelect(mood)}
            >
              <Ground selected={isSelected}>
                <Picture source={{ uri: mood.url }} />
              </Ground>
              <Name numberOfLines={1}>{isSelected ? mood.brief_title : ''}</Name>
            </Item>
          )
        })}
      </Row>
    ))}
  </>
)
