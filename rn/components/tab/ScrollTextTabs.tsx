/*
 * Draws a scrolling row of texts and marks the one at `activeTabIndex`. The caller holds that
 * index: a press goes out through `clickItem`, and the mark moves only when the new index comes
 * back as a property. Each item also reports its layout to `useTabInSight`, which supplies the
 * properties of the scroll view.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { KTScrollView } from '@/components/list/KTScrollView'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTabInSight } from '@/components/tab/useTabInSight'

interface TextTab {
  /**
   * Serves as the key of its item, so no two tabs may share one.
   */
  id: string | number
  name: string
}

interface Props<Tab extends TextTab> {
  style?: StyleProp<ViewStyle>
  activeTabIndex: number
  tabs: readonly Tab[]
  /** Not called for the active tab. */
  clickItem: (tab: Tab, index: number) => void
}

const { Item, Name } = makeParts(tokens => ({
  Item: touchable({ alignItems: 'center', justifyContent: 'center', height: 47, paddingHorizontal: 13 }),
  Name: text(
    { fontSize: 15, fontWeight: '400', color: tokens['common-secondary'] },
    { active: { fontWeight: 'bold', color: tokens['common-primary'] } },
  ),
}))

/** A scrolling row of texts. */
export function ScrollTextTabs<Tab extends TextTab>({ style, activeTabIndex, tabs, clickItem }: Props<Tab>) {
  const { scrollProps, placeTab } = useTabInSight(activeTabIndex)
  // What the hook gives is spread first, so the properties written after it win.
  return (
    <KTScrollView {...scrollProps} isMainScrollView={false} accessibilityRole="tablist" style={style}>
      {tabs.map((tab, index) => (
        <Item
          key={tab.id}
          accessibilityRole="tab"
          aria-selected={index === activeTabIndex}
          onLayout={event => placeTab(event, index)}
          onPress={() => {
            // With index 0 active, a press on the first tab is silent, and one on the third calls
            // `clickItem(tab, 2)`.
            if (index !== activeTabIndex) clickItem(tab, index)
          }}
        >
          <Name active={index === activeTabIndex}>{tab.name}</Name>
        </Item>
      ))}
    </KTScrollView>
  )
}
