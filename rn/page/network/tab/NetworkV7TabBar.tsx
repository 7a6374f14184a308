import { KTScrollView } from '@/components/list/KTScrollView'
import { useTabInSight } from '@/components/tab/useTabInSight'
import { NetworkV7Styles } from '@/page/network/module/NetworkV7Styles'
import type { RecommendTabBarProps } from '@/page/network/tab/RecommendTabBar'

const {
  tabAllStickyUpdate: Row,
  tabNormalStyleStickyUpdate: Tab,
  V7TabTitleStickyUpdate: Title,
  V7HintStickyUpdate: Dot,
} = NetworkV7Styles

// Tabs without room go on beyond the edge of the screen.
const toTheEdge = { paddingRight: 0 }

/** The kinds of recommended people, more than a narrow screen has room for. One of them may have news. */
export function NetworkV7TabBar({ tabs, tab, tab_hint, onChoose }: RecommendTabBarProps) {
  const { scrollProps, placeTab } = useTabInSight(tabs.findIndex(({ key }) => key === tab))
  return (
    <Row style={toTheEdge}>
      <KTScrollView {...scrollProps} isMainScrollView={false} accessibilityRole="tablist">
        {tabs.map(({ key, name }, index) => (
          <Tab
            key={key}
            accessibilityRole="tab"
            aria-selected={key === tab}
            activeOpacity={0.8}
            pressThrottle={500}
            onLayout={event => placeTab(event, index)}
            onPress={() => onChoose(key)}
          >
            <Title quiet={key !== tab}>{name}</Title>
            {key === tab_hint ? <Dot accessibilityLabel="有新人脉" /> : null}
          </Tab>
        ))}
      </KTScrollView>
    </Row>
  )
}
