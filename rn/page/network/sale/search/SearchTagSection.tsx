/*
 * Shows a titled group of tags, cut to one row until it is opened. The tags are laid out in full
 * inside a frame that hides what is too much, and their measured height decides whether there is a
 * button to open it. The parent owns the tags: taps and deletions are only reported to it, and
 * what is kept here is the open state and the height.
 */
import { type ReactNode, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { Removable } from '@/components/touch/Removable'

interface Props {
  title: string
  tags: readonly string[]
  onPress: (tag: string) => void
  /** Each tag has a mark that takes it out. */
  onDelete?: (tag: string) => void
  /** At the end of the title's row. */
  right?: ReactNode
}

/**
 * Must stay equal to the height of Tag below, which is written there as a number. A smaller value
 * would cut the first row and show the button for a single row; a larger one would let the second
 * row peep out.
 */
const rowHeight = 30

/**
 * The second argument of a part holds styles that a prop of the same name turns on. Frame takes
 * the width left over and More doesn't shrink, so the button keeps its place beside a full row.
 * With a delete mark the tag's right padding falls from 12 to 5, as the mark brings 5 of its own.
 */
const { Section, Heading, Title, Row, Frame, Tags, Tag, Word, DeleteMark, More } = makeParts(tokens => ({
  Section: view({ gap: 10, paddingHorizontal: 16, paddingTop: 16 }),
  Heading: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Title: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Row: view({ flexDirection: 'row', gap: 8, width: '100%' }),
  Frame: view({ flex: 1, overflow: 'hidden' }, { is_hidden: { maxHeight: rowHeight } }),
  Tags: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Tag: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      height: 30,
      paddingHorizontal: 12,
      borderRadius: 15,
      backgroundColor: tokens['bg-card'],
    },
    { show_tag_delete: { paddingRight: 5 } },
  ),
  Word: text({ maxWidth: 137, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  DeleteMark: touchable({ padding: 5 }),
  More: touchable(
    {
      flexShrink: 0,
      alignItems: 'center',
      justifyContent: 'center',
      width: 30,
      height: 30,
      borderRadius: 15,
      backgroundColor: tokens['bg-card'],
    },
    { isOpen: { transform: [{ rotate: '180deg' }] } },
  ),
}))

/** Words to search for: one row of them, until the member wants to see all. */
export function SearchTagSection({ title, tags, onPress, onDelete, right }: Props) {
  const { tokens } = useTheme()
  const [isOpen, setOpen] = useState(false)
  // Height of all the tags, hidden rows included, and 0 until the first layout. One row measures
  // 30 and needs no button; two measure 30 + 8 + 30 = 68, which is more than rowHeight. Opening
  // the frame leaves this number as it is, so the button remains for closing.
  const [height, setHeight] = useState(0)
  // Has to stay below the hooks: tags may become empty or arrive later, and the number of hooks
  // called must not change with them.
  if (tags.length === 0) return null
  return (
    <Section>
      <Heading>
        <Title accessibilityRole="header">{title}</Title>
        {right}
      </Heading>
      <Row>
        <Frame is_hidden={!isOpen}>
          <Removable items={tags}>
            <Tags onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}>
              {tags.map(tag => (
                <Tag
                  key={tag}
                  accessibilityRole={onDelete ? 'none' : 'button'}
                  show_tag_delete={Boolean(onDelete)}
                  onPress={() => onPress(tag)}
                >
                  <Word numberOfLines={1}>{tag}</Word>
                  {onDelete ? (
                    <DeleteMark accessibilityLabel={`删除${tag}`} hitSlop={6} onPress={() => onDelete(tag)}>
                      <IconPicture kind="close" size={8} color={tokens['common-tertiary']} />
                    </DeleteMark>
                  ) : null}
                </Tag>
              ))}
            </Tags>
          </Removable>
        </Frame>
        {height > rowHeight ? (
          <More accessibilityLabel={isOpen ? '收起' : '展开全部'} isOpen={isOpen} onPress={() => setOpen(!isOpen)}>
            <IconPicture kind="down" size={12} color={tokens['common-tertiary']} />
          </More>
        ) : null}
      </Row>
    </Section>
  )
}
