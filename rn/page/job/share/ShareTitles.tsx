/*
 * Shows the titles of the tabs between a back button and the edge of the bar, and lets them grow
 * and shrink with the scrolling. Weight and colour follow activeTab and so switch at once, while
 * the size follows scrollValue step by step. A tap does not move the tabs itself but hands onTap
 * the way there.
 */
import { Animated } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { BarFrame } from '@/components/bar/BarFrame'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { TabBarProps } from '@/components/tab/TabBarProps'

interface Props extends TabBarProps {
  /** Gets the form whose title was tapped, and what leads there. */
  onTap: (goToPage: () => void) => void
}

const { Row, Tab, Title } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', gap: 12 }),
  Tab: touchable({ paddingHorizontal: 8, paddingVertical: 10 }),
  Title: text(
    { fontSize: 15, color: tokens['common-secondary'] },
    { active: { fontWeight: '600', color: tokens['common-primary'] } },
  ),
}))

/**
 * Halfway between forms 0 and 1, at 0.5, both titles stand at 1.1. Clamping keeps titles further
 * away at 1; without it they would shrink below that.
 */
const growing = (index: number) => ({
  inputRange: [index - 1, index, index + 1],
  outputRange: [1, 1.2, 1],
  extrapolate: 'clamp' as const,
})

/** The title bar of a page with two forms: the title of the one in view is larger. */
export const ShareTitles = ({ tabs = [], activeTab, goToPage, scrollValue, onTap }: Props) => (
  <BarFrame
    left={<BackButton />}
    center={
      <Row accessibilityRole="tablist">
        {tabs.map((tab, index) => (
          <Tab
            key={tab}
            accessibilityRole="tab"
            aria-selected={index === activeTab}
            onPress={() => onTap(() => goToPage?.(index))}
          >
            <Animated.View style={{ transform: [{ scale: scrollValue?.interpolate(growing(index)) ?? 1 }] }}>
              <Title active={index === activeTab}>{tab}</Title>
            </Animated.View>
          </Tab>
        ))}
      </Row>
    }
  />
)
