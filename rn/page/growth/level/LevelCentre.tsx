/*
 * Draws the level centre for one card: a pane for each level up to the card's highest, a wheel of
 * tabs above them and a button to the task page below. The Animated.Value made here is shared: the
 * wheel writes the place of the pages into it, and the backgrounds are handed it to follow. The
 * rights are loaded in one record that goes to the panes, which pick out their own level. Two
 * flags say whether the score table and the score history stand open.
 */
import { useState } from 'react'
import { Animated } from 'react-native'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { useRecord } from '@/core/list/useRecord'
import type { MyCard } from '@/core/member/MyCard'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { LevelBackgrounds } from '@/page/growth/level/LevelBackgrounds'
import { LevelPane } from '@/page/growth/level/LevelPane'
import { LevelTabBar } from '@/page/growth/level/LevelTabBar'
import { LevelTable } from '@/page/growth/level/LevelTable'
import { fetchEquityList } from '@/page/growth/level/levelApi'
import { getLevelInfo } from '@/page/growth/level/levels'
import { levelTags } from '@/page/growth/level/levelThemes'
import { ScoreHistory } from '@/page/growth/level/ScoreHistory'
import { useOpenRight } from '@/page/growth/level/useOpenRight'

interface Props {
  card: MyCard
}

/**
 * Bottom is rendered outside the dark ThemeContext below, as are the two popups, while the gold
 * and brown of Upgrade are the same in any theme.
 */
const { Bottom, Upgrade, UpgradeText } = makeParts(tokens => ({
  Bottom: view({ alignItems: 'center', paddingTop: 10, paddingBottom: 33, backgroundColor: tokens['bg-card'] }),
  Upgrade: touchable({ width: 289, maxWidth: '90%', borderRadius: 22, backgroundColor: '#F3D6A6' }),
  UpgradeText: text({ fontSize: 14, lineHeight: 44, fontWeight: 'bold', textAlign: 'center', color: '#573300' }),
}))

const dark = { backgroundColor: '#2A2E3B' }
const clear = { backgroundColor: 'transparent' }

/** The levels side by side, beginning with the member's own. */
export function LevelCentre({ card }: Props) {
  const page = usePageContext()
  // Panes are indexed by level, so own serves as page number too. With own 3 and maxLevel 6,
  // slice(0, 7) gives V0 to V6 and the view opens on V3.
  const { level: own, maxLevel } = getLevelInfo(card.vip_level, card.mem_id)
  // Made once per mount, so the wheel's listener and the backgrounds keep the same object over all
  // renders. It has to begin at own, like initialPage: the wheel writes to it only when the pages
  // move, and from 0 the backgrounds would begin at V0.
  const [position] = useState(() => new Animated.Value(own))
  const [isTableOpen, openTable] = useState(false)
  const [isHistoryOpen, openHistory] = useState(false)
  const equity = useRecord({ fetcher: fetchEquityList })
  const openRight = useOpenRight()
  return (
    <Page wrapperStyle={dark} showTitleBar={false}>
      <ThemeContext value={themes.dark}>
        <LevelBackgrounds position={position} />
        <TitleBar
          dark
          title="等级中心"
          style={clear}
          rightComponent={<RightButton onPress={() => openHistory(true)}>明细</RightButton>}
        />
        <ScrollableTabView initialPage={own} renderTabBar={() => <LevelTabBar outerScrollValue={position} />}>
          {levelTags.slice(0, maxLevel + 1).map(({ label }, level) => (
            <LevelPane
              key={label}
              tabLabel={label}
              level={level}
              card={card}
              equity={equity}
              onOpen={openRight}
              onOpenTable={() => openTable(true)}
            />
          ))}
        </ScrollableTabView>
      </ThemeContext>
      <Bottom>
        <Upgrade accessibilityRole="link" onPress={() => openSchemaThrottle(page, screenRoute('LevelTask'))}>
          <UpgradeText>做任务，升等级</UpgradeText>
        </Upgrade>
      </Bottom>
      <LevelTable visible={isTableOpen} kind={card.mem_id} onClose={() => openTable(false)} />
      <ScoreHistory visible={isHistoryOpen} onClose={() => openHistory(false)} />
    </Page>
  )
}
