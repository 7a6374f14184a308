import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { boldStyle } from '@/components/scale/boldStyle'
import type { TabBarProps } from '@/components/tab/TabBarProps'

const { Row, Tab, Label } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', marginTop: 5, backgroundColor: tokens['bg-page'] }),
  Tab: touchable(
    { flex: 1, alignItems: 'center', justifyContent: 'center', height: 40 },
    { active: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: tokens['bg-card'] } },
  ),
  Label: text(
    { fontSize: 15, lineHeight: 20, color: tokens['common-secondary'] },
    { active: { fontWeight: boldStyle('500'), color: tokens['common-primary'] } },
  ),
}))

/** Equal tabs, of which the active one is the top of the card below. It serves a tab view as its bar. */
export const CardTabHeader = ({ tabs = [], activeTab = 0, goToPage }: TabBarProps) => (
  <Row accessibilityRole="tablist">
    {tabs.map((label, index) => (
      <Tab
        // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
        key={index}
        accessibilityRole="tab"
        aria-selected={index === activeTab}
        active={index === activeTab}
        activeOpacity={1}
        onPress={() => goToPage?.(index)}
      >
        <Label active={index === activeTab} numberOfLines={1}>
          {label}
        </Label>
      </Tab>
    ))}
  </Row>
)
