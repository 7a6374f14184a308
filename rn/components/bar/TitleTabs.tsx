/*
 * Draws a row of tabs from a list of titles and marks one of them. It holds no state: a tap only
 * reports its index, and the mark moves once the owner passes that index back.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  /**
   * Each title is also the key of its tab, so no two may be equal.
   */
  titleTabs: readonly string[]
  /**
   * Counts from 0. An index outside the list marks no tab.
   */
  currentIndex?: number
  onTabChange?: (index: number) => void
}

/**
 * `Line` is positioned absolutely, so marking a tab does not shift its label.
 */
const { Row, Tab, Label, Line } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', height: '100%' }),
  Tab: touchable({ flexShrink: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 }),
  Label: text(
    { fontSize: 16, color: tokens['common-secondary'] },
    { active: { fontWeight: 'bold', color: tokens['common-primary'] } },
  ),
  Line: view({
    position: 'absolute',
    bottom: 5,
    width: 16,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: tokens['common-blue'],
  }),
}))

/** A switch between two or three views of a page, in the place of its title. */
export const TitleTabs = ({ titleTabs, currentIndex = 0, onTabChange }: Props) => (
  <Row accessibilityRole="tablist">
    {titleTabs.map((title, index) => (
      <Tab
        key={title}
        accessibilityRole="tab"
        aria-selected={index === currentIndex}
        activeOpacity={0.8}
        onPress={() => onTabChange?.(index)}
      >
        <Label active={index === currentIndex} numberOfLines={1}>
          {title}
        </Label>
        {index === currentIndex ? <Line /> : null}
      </Tab>
    ))}
  </Row>
)
