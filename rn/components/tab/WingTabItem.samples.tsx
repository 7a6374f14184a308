/*
 * Keeps the active index for three tabs: each compares it with its own index, and a tap sends that
 * index back to move the gold look. The row spreads the tabs, as they do not place themselves.
 */
import { useState } from 'react'
import { View } from 'react-native'
import type { Samples } from '@/components/sample/Samples'
import { WingTabItem } from '@/components/tab/WingTabItem'

function Strip() {
  const [active, setActive] = useState(0)
  return (
    <View role="tablist" style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
      {['人脉榜', '影响力榜', '行业榜'].map((item, index) => (
        <WingTabItem
          key={item}
          item={item}
          index={index}
          active_index={active}
          onTabClick={(_item, index) => setActive(index)}
        />
      ))}
    </View>
  )
}

const samples: Samples = { name: 'WingTabItem', states: { 平常: <Strip /> } }
export default samples
