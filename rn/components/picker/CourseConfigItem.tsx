/*
 * Draws one setting as a card with a title and an optional description, and on a tap hands its
 * index back to the list that owns the scrolling.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

export interface CourseConfig {
  /** No other item has it. */
  title: string
  /**
   * An empty text leaves the line out, just as a missing one does.
   */
  desc?: string
}

interface Props {
  configItem: CourseConfig
  /**
   * Must be the item's place in the list's data, since it is passed on unchanged as the scroll
   * target.
   */
  index: number
  scrollListToWhich: (index: number) => void
}

const { Card, Title, Desc } = makeParts(tokens => ({
  Card: touchable({
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Title: text({ fontSize: 15, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Desc: text({ marginTop: 4, fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** A tap brings it to the top. */
export const CourseConfigItem = ({ configItem: { title, desc }, index, scrollListToWhich }: Props) => (
  <Card onPress={() => scrollListToWhich(index)}>
    <Title>{title}</Title>
    {desc ? <Desc>{desc}</Desc> : null}
  </Card>
)
