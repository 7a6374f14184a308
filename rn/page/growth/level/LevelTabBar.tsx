/*
 * Fits the props of a tab view to the wheel of levels: the number of tabs sets the last level, and
 * a press on a label goes to that page. Nothing is drawn as long as there is no scrollValue, which
 * the wheel needs to turn.
 */
import type { Animated } from 'react-native'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { getResourceUri } from '@/core/share/getResourceUri'
import { LevelRotaryTabs } from '@/page/growth/level/LevelRotaryTabs'
import { levelTags } from '@/page/growth/level/levelThemes'
import cursor from '@/resource/growth/level/cursor.png'
import tracker from '@/resource/growth/level/tracker.png'

interface Props extends TabBarProps {
  outerScrollValue: Animated.Value
}

/**
 * Spread into LevelRotaryTabs, so the keys must stay the names of its props.
 */
const pictures = { tracker: getResourceUri({ url: tracker }), cursor: getResourceUri({ url: cursor }) }

/** The wheel of levels as the bar of a tab view. */
export const LevelTabBar = ({ tabs = [], activeTab = 0, goToPage, scrollValue, outerScrollValue }: Props) =>
  scrollValue ? (
    <LevelRotaryTabs
      {...pictures}
      maxLevel={tabs.length - 1}
      tags={levelTags}
      activeTab={activeTab}
      scrollValue={scrollValue}
      outerScrollValue={outerScrollValue}
      onPressTab={index => goToPage?.(index)}
    />
  ) : null
