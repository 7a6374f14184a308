/*
 * Draws two tabs on the left and, on the right, one link whose words, picture and action follow
 * the selected tab. It keeps no state of its own: the parent passes the selected tab and hears of
 * taps through four callbacks, so nothing switches until the parent passes another value.
 * HeaderTab and More are the two building blocks.
 */
import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import type { KPTabEntry } from '@/page/network/keyPerson/companyKpApi'

export type KPTab = 'company_kp' | 'discover'

/**
 * The four callbacks are gathered into one object, on, by the rest pattern of the component; a new
 * prop that is not named there lands in it as well.
 */
interface Props {
  /**
   * Only its badge text is used, and a missing or empty text gives way to a fixed one.
   */
  entry?: KPTabEntry
  /** Who else may be discovered. */
  discover?: { avatar?: string; text?: string }
  selected: KPTab
  /**
   * Called on each tap of the tab, also when it is already the selected one.
   */
  onSelectCompanyKP: () => void
  onSelectDiscover: () => void
  /**
   * Only one of the two badge callbacks can be reached at a time, as the link belongs to the
   * selected tab.
   */
  onPressCompanyKPBadge: () => void
  onPressDiscoverBadge: () => void
}

/**
 * Badge and Words may shrink, so a long text is cut to one line while the tabs keep their width.
 */
const { Row, Tabs, Tab, Name, Badge, Face, Words } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
  }),
  Tabs: view({ flexDirection: 'row', gap: 16 }),
  Tab: touchable({}),
  Name: text(
    { fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] },
    { selected: { fontWeight: '600', color: tokens['common-primary'] } },
  ),
  Badge: touchable({ flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 }),
  Face: netImage({ width: 18, height: 18, borderRadius: 9 }),
  Words: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** Parts those who decide in companies from all others whom the member may discover, with the way to more of either. */
export function CompanyKPTabHeader({ entry, discover = {}, selected, ...on }: Props) {
  const isCompanyKP = selected === 'company_kp'
  return (
    <Row>
      <Tabs accessibilityRole="tablist">
        <HeaderTab isSelected={isCompanyKP} onPress={on.onSelectCompanyKP}>
          关键决策人
        </HeaderTab>
        <HeaderTab isSelected={!isCompanyKP} onPress={on.onSelectDiscover}>
          发现人脉
        </HeaderTab>
      </Tabs>
      {isCompanyKP ? (
        <ExposureTracker key="company_kp" event="network.company_kp.entry" exposure={false}>
          <More onPress={on.onPressCompanyKPBadge}>{entry?.badge?.text || '500w+公司决策人'}</More>
        </ExposureTracker>
      ) : (
        <More avatar={discover.avatar} onPress={on.onPressDiscoverBadge}>
          {discover.text || '查看更多'}
        </More>
      )}
    </Row>
  )
}

/**
 * The state goes out twice: to screen readers through aria-selected, and to the eye through the
 * variant of Name.
 */
const HeaderTab = ({ isSelected, ...tab }: { isSelected: boolean; onPress: () => void; children: string }) => (
  <Tab accessibilityRole="tab" aria-selected={isSelected} hitSlop={8} onPress={tab.onPress}>
    <Name selected={isSelected}>{tab.children}</Name>
  </Tab>
)

/**
 * The face is drawn only for an avatar, which the link for key persons never passes.
 */
function More({ avatar, onPress, children }: { avatar?: string; onPress: () => void; children: ReactNode }) {
  const { tokens } = useTheme()
  return (
    <Badge accessibilityRole="link" activeOpacity={0.8} hitSlop={8} pressThrottle={500} onPress={onPress}>
      {avatar ? <Face source={{ uri: avatar }} /> : null}
      <Words numberOfLines={1}>{children}</Words>
      <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
    </Badge>
  )
}
