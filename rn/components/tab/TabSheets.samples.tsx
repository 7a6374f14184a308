/*
 * Draws sets of styled parts in small fixed layouts, since the parts carry only looks and need a
 * tree around them. Selection is decided by index and nothing reacts to a tap. Most of the layouts
 * share one list of names.
 */
import { View } from 'react-native'
import type { Samples } from '@/components/sample/Samples'
import { DotPillParts } from '@/components/tab/DotPillParts'
import { PillBoxParts } from '@/components/tab/PillBoxParts'
import { SideCategoryParts } from '@/components/tab/SideCategoryParts'
import { TabStripParts } from '@/components/tab/TabStripParts'
import { usePillTabStyles } from '@/components/tab/usePillTabStyles'
import { Text } from '@/core/theme/Text'

const names = ['全部', '互联网', '金融']

/**
 * A basis of auto lets the height of 180 count; along a column, a basis with a size of its own
 * would win over it.
 */
const tall = { flexBasis: 'auto', height: 180 } as const

/**
 * Both the item and its name take isSelect, as each part has its own look for it. The second of
 * the three is the selected one.
 */
function SideCategory() {
  const { Content, TabContainer, TabItem, TabName, Empty, EmptyText } = SideCategoryParts
  return (
    <Content style={tall}>
      <TabContainer>
        {names.map((name, index) => (
          <TabItem key={name} isSelect={index === 1}>
            <TabName isSelect={index === 1}>{name}</TabName>
          </TabItem>
        ))}
      </TabContainer>
      <Empty style={{ marginTop: 40 }}>
        <EmptyText>暂无企业</EmptyText>
      </Empty>
    </Content>
  )
}

/**
 * Four more names join the shared three, which makes seven pills, enough to show how the box deals
 * with many.
 */
function PillBox() {
  const { TabsBoxView, TabItem, TabText } = PillBoxParts
  return (
    <TabsBoxView>
      {[...names, '教育培训', '房地产', '制造业', '医疗'].map((name, index) => (
        <TabItem key={name} active={index === 0}>
          <TabText active={index === 0}>{name}</TabText>
        </TabItem>
      ))}
    </TabsBoxView>
  )
}

/**
 * The styles come from a hook, so they can only be read inside a component. An entry that is false
 * is skipped, which leaves the plain look on all but the first tab.
 */
function PillStyles() {
  const styles = usePillTabStyles()
  return (
    <View style={[styles.container, { flexDirection: 'row' }]}>
      {names.map((name, index) => (
        <View key={name} style={[styles.tabItem, index === 0 && styles.activeTabItem]}>
          <Text style={[styles.tabText, index === 0 && styles.activeTabText]}>{name}</Text>
        </View>
      ))}
    </View>
  )
}

/**
 * isAndroid is fixed here, so the strip asks for the heights 31 and 30 wherever it is drawn. With
 * wide, the bottom margin goes from 8 to 10 and the side padding of a tab from 12 to 13. The
 * undefined height stands after tabText so that a height set there gives way to the line height.
 */
function TabStrip({ wide = false }) {
  const { TabsView, ContainerView, TabView } = TabStripParts
  const styles = usePillTabStyles()
  return (
    <ContainerView isAndroid wide={wide}>
      <TabsView>
        {names.map(name => (
          <TabView key={name} isAndroid wide={wide}>
            <Text style={[styles.tabText, { height: undefined, lineHeight: 20 }]}>{name}</Text>
          </TabView>
        ))}
      </TabsView>
    </ContainerView>
  )
}

function DotPills() {
  const { TabItem, TabButton, TabText, RedDot } = DotPillParts
  return (
    <View style={{ flexDirection: 'row' }}>
      {names.map((name, index) => (
        <TabItem key={name}>
          <TabButton is_active={index === 0}>
            <TabText is_active={index === 0}>{name}</TabText>
            {index === 1 ? <RedDot /> : null}
          </TabButton>
        </TabItem>
      ))}
    </View>
  )
}

const samples: Samples[] = [
  { name: 'SideCategoryParts', states: { 平常: <SideCategory /> } },
  { name: 'PillBoxParts', states: { 平常: <PillBox /> } },
  { name: 'usePillTabStyles', states: { 平常: <PillStyles /> } },
  { name: 'TabStripParts', states: { 平常: <TabStrip />, 宽: <TabStrip wide /> } },
  { name: 'DotPillParts', states: { 平常: <DotPills /> } },
]
export default samples
