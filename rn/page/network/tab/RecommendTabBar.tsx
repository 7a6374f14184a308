/*
 * Draws the kinds of recommended people as a row of tabs that grow to fill the width, in an old or
 * a newer look depending on the member's version. It keeps no state: the chosen tab and the hint
 * come in as props, and a press goes out through onChoose. Its props type also serves
 * NetworkV7TabBar.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import type { NetworkRecommendTabKey } from '@/page/network/networkTabs'
import hint from '@/resource/network/tab/hint.png'

export interface RecommendTabBarProps {
  tabs: readonly { key: NetworkRecommendTabKey; name: string }[]
  tab: NetworkRecommendTabKey
  /**
   * Compared with the key of each tab. A value that matches none simply shows no hint.
   */
  tab_hint: string
  /**
   * Called for a press on the tab that is already chosen as well; the bar does not filter it out.
   */
  onChoose: (tab: NetworkRecommendTabKey) => void
}

/**
 * On a chosen tab of the old look isOld and isOldChosen are both true, and both set the bottom
 * border: 1 wide for isOld, 2 wide and blue for isOldChosen.
 */
const { Row, Tab, Name, Hint } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', height: 47, backgroundColor: tokens['bg-card'] }),
  Tab: touchable(
    { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    {
      isOld: { borderBottomWidth: 1, borderBottomColor: isDark ? tokens['common-border'] : '#eee' },
      isOldChosen: { borderBottomWidth: 2, borderBottomColor: tokens['common-blue'] },
    },
  ),
  Name: text(
    { fontSize: 14, fontWeight: '400', color: isDark ? tokens['common-tertiary'] : '#AFB1BC' },
    {
      chosen: { color: tokens['common-primary'] },
      isOld: { color: isDark ? tokens['common-secondary'] : '#666' },
      isOldChosen: { fontWeight: '500', color: isDark ? tokens['common-primary'] : '#222' },
    },
  ),
  Hint: image({ width: 13, height: 13, marginLeft: 1 }),
}))

/** The kinds of recommended people. One of them may have news. */
export function RecommendTabBar({ tabs, tab, tab_hint, onChoose }: RecommendTabBarProps) {
  const isOld = !compareVersionV6(usePageContext().auth_info.version)
  return (
    <Row accessibilityRole="tablist">
      {tabs.map(({ key, name }) => {
        const chosen = key === tab
        return (
          <Tab
            key={key}
            accessibilityRole="tab"
            aria-selected={chosen}
            activeOpacity={0.8}
            pressThrottle={500}
            isOld={isOld}
            isOldChosen={isOld && chosen}
            onPress={() => onChoose(key)}
          >
            <Name chosen={chosen} isOld={isOld} isOldChosen={isOld && chosen}>
              {name}
            </Name>
            {key === tab_hint ? <Hint source={hint} accessibilityLabel="有新人脉" /> : null}
          </Tab>
        )
      })}
    </Row>
  )
}
