/*
 * Renders three kinds of selector that respond to presses: plain tabs, a scrolling tab bar with a
 * tool over its right end, and chips. Each component holds the chosen name in its own state,
 * starts with the first name, and passes active to the part whose name matches. Examples on one
 * screen therefore do not affect each other.
 */
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import type { Samples } from '@/components/sample/Samples'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import hot from '@/resource/kit/badge/rank.png'
import down from '@/resource/kit/icon/down.png'
import { ScrollTabToolBarStyles as Bar } from '@/styles/platform/ScrollTabToolBarStyles'
import { TabTextStyles } from '@/styles/platform/TabTextStyles'
import { TagChipStyles } from '@/styles/platform/TagChipStyles'

const { TabText } = TabTextStyles
const { Padding, TagText } = TagChipStyles

/**
 * A name is label, key and identity at once, so names must not repeat: two equal ones would both
 * look active. With an empty list the state is undefined and nothing is drawn.
 */
const Tabs = ({ names }: { names: string[] }) => {
  const [active, setActive] = useState(names[0])
  return (
    <View style={{ flexDirection: 'row', gap: 24, padding: 12, backgroundColor: '#FFFFFF' }}>
      {names.map(name => (
        <TabText key={name} active={name === active} onPress={() => setActive(name)}>
          {name}
        </TabText>
      ))}
    </View>
  )
}

/**
 * One particular name is drawn as a picture instead of text, which is why the touchable carries
 * the name as its accessibility label. That tab has no active text style, so the indicator alone
 * shows it as chosen. The filtered flag comes from the caller and colours the tool's text and
 * icon; pressing tabs does not change it.
 */
const ToolBar = ({ names, filtered }: { names: string[]; filtered?: boolean }) => {
  const [active, setActive] = useState(names[0])
  return (
    <Bar.ListWrapper>
      <Bar.List>
        {names.map(name => (
          <KTTouchableOpacity key={name} accessibilityLabel={name} onPress={() => setActive(name)}>
            <Bar.Item>
              {name === '榜单' ? (
                <Bar.ItemIcon source={hot} resizeMode="contain" />
              ) : (
                <Bar.ItemText active={name === active}>{name}</Bar.ItemText>
              )}
              {name === active && <Bar.ItemIndicator />}
            </Bar.Item>
          </KTTouchableOpacity>
        ))}
        {/* The last tab comes out from under the tool. */}
        <View style={{ width: 88 }} />
      </Bar.List>
      <Bar.Tool>
        <Bar.ToolSep />
        <Bar.ToolText active={filtered}>筛选</Bar.ToolText>
        <Bar.ToolIcon source={down} tintColor={filtered ? '#1963FF' : '#6E727A'} />
      </Bar.Tool>
    </Bar.ListWrapper>
  )
}

const Chips = ({ names }: { names: string[] }) => {
  const [active, setActive] = useState(names[0])
  // The end pads add to the chips' own margin: 16 and 8 make 24 design units at the edges, against
  // 8 and 8, or 16, between two chips.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={{ backgroundColor: '#FFFFFF' }}>
      <Padding />
      {names.map(name => (
        <TagText key={name} active={name === active} onPress={() => setActive(name)}>
          {name}
        </TagText>
      ))}
      <Padding />
    </ScrollView>
  )
}

/**
 * The second name must match the one ToolBar compares with, or its picture is not shown. The
 * eight-character name needs about 120 at size 15, beyond the tab's maximum of 80, so it shows how
 * a name is cut.
 */
const channels = ['推荐', '榜单', '同行', '产品经理的茶水间', '职场求助', '薪资', '面试经验']

const samples: Samples[] = [
  { name: 'TabTextStyles', states: { 平常: <Tabs names={['动态', '文章', '收藏']} /> } },
  {
    name: 'ScrollTabToolBarStyles',
    states: { 平常: <ToolBar names={channels} />, 已筛选: <ToolBar names={['全部', '校友', '同事']} filtered /> },
  },
  { name: 'TagChipStyles', states: { 平常: <Chips names={['全部', '北京', '上海', '杭州', '深圳', '远程办公']} /> } },
]
export default samples
