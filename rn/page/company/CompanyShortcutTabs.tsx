/*
 * Lays shortcuts side by side at equal width, each an icon above its name, and gives the tapped
 * entry back to the caller, which decides what opens.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import type { CompanyShortcut } from '@/page/company/companyShortcuts'

interface Props {
  /**
   * The id and name joined make the key of a tab, so no two entries may agree in both.
   */
  tabList: readonly CompanyShortcut[]
  /**
   * Without it the tabs are still drawn, and a tap does nothing.
   */
  clickCallback?: (entry: CompanyShortcut) => void
  styles?: StyleProp<ViewStyle>
}

const { CompanyTab, TabItem, TabInner, TabIcon, TabName } = makeParts((tokens, isDark) => {
  // Colors the thin lines at the left and right of the tab at place 1. As that is the only one to
  // have them, three tabs are parted by two lines and the outer edges stay bare.
  const line = isDark ? tokens['common-border'] : '#EEEFF7'
  return {
    CompanyTab: view({ flexDirection: 'row', paddingBottom: 12, backgroundColor: tokens['bg-card'] }),
    TabItem: touchable(
      { flex: 1 },
      { between: { borderLeftWidth: 0.5, borderRightWidth: 0.5, borderLeftColor: line, borderRightColor: line } },
    ),
    TabInner: view({ alignItems: 'center', paddingTop: isIOS() ? 0 : 13 }),
    TabIcon: image({ width: 22, height: 22, marginTop: isIOS() ? 0 : 3 }),
    TabName: text({ marginTop: 6, fontSize: 12, lineHeight: 17, color: tokens['common-primary'] }),
  }
})

/** Under a company: the ways into its page. */
export const CompanyShortcutTabs = ({ tabList, clickCallback, styles }: Props) => (
  <CompanyTab style={styles}>
    {tabList.map((entry, place) => (
      <TabItem key={`${entry.id}${entry.name}`} between={place === 1} onPress={() => clickCallback?.(entry)}>
        <TabInner>
          <TabIcon source={entry.icon} />
          <TabName numberOfLines={1}>{entry.name}</TabName>
        </TabInner>
      </TabItem>
    ))}
  </CompanyTab>
)
