/*
 * Shows what becomes of a pane's state when another pane takes its place. Panes holds the active
 * index, the tab bar changes it, and a TabPane around each scene decides whether its Counter stays
 * mounted.
 */
import { useState } from 'react'
import { View } from 'react-native'
import type { Samples } from '@/components/sample/Samples'
import { KitTabBar } from '@/components/tab/KitTabBar'
import { SceneMap } from '@/components/tab/SceneMap'
import { TabPane } from '@/components/tab/TabPane'
import { useTheme } from '@/components/theme/useTheme'
import { Text } from '@/core/theme/Text'

const tabs = [
  { id: 'hot', name: '热门' },
  { id: 'new', name: '最新' },
]

/**
 * The count lives in this component's state, so it falls back to 0 once TabPane stops drawing the
 * counter, and goes on from the old number where the pane is kept.
 */
function Counter({ text }: { text: string }) {
  const { tokens } = useTheme()
  const [taps, setTaps] = useState(0)
  return (
    <Text style={{ padding: 24, color: tokens['common-secondary'] }} onPress={() => setTaps(taps + 1)}>
      {`${text}：点了 ${taps} 下`}
    </Text>
  )
}

const renderScene = SceneMap({ hot: () => <Counter text="热门" />, new: () => <Counter text="最新" /> })

function Panes({ destroyInactiveTabPane }: { destroyInactiveTabPane?: boolean }) {
  const [active, setActive] = useState(0)
  return (
    <View>
      <KitTabBar tabs={tabs} onTabChange={({ tabIndex }) => setActive(tabIndex)} />
      {tabs.map(({ id }, index) => (
        <TabPane key={id} isActive={index === active} destroyInactiveTabPane={destroyInactiveTabPane}>
          {renderScene({ route: { key: id } })}
        </TabPane>
      ))}
    </View>
  )
}

const samples: Samples = {
  name: 'TabPane',
  alsoCalled: ['SceneMap'],
  states: { 保留内容: <Panes />, 不保留内容: <Panes destroyInactiveTabPane /> },
}
export default samples
