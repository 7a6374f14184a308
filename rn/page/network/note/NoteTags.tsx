/*
 * Shows the suggested words as tappable tags and reports the one picked. An empty list draws
 * nothing, not even the row's margin.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  tags: string[]
  onPick: (tag: string) => void
}

/**
 * maxWidth keeps a very long tag within the row, where its single line is cut short.
 */
const { Row, Tag, Label } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 }),
  Tag: touchable({
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Label: text({ fontSize: 12, lineHeight: 18, color: tokens['common-blue'] }),
}))

/** Words with which a note may begin. */
export const NoteTags = ({ tags, onPick }: Props) =>
  tags.length ? (
    <Row>
      {[...new Set(tags)].map(tag => (
        <Tag key={tag} accessibilityRole="button" hitSlop={4} onPress={() => onPick(tag)}>
          <Label numberOfLines={1}>{tag}</Label>
        </Tag>
      ))}
    </Row>
  ) : null
