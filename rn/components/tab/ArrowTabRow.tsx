/*
 * Draws a row of filter tabs and reports presses, but keeps no choice itself: the caller passes
 * the active ones back, by `activeTabs` or by a tab's own flag. Text size depends on the version
 * in the page context, and colours come from the theme.
 */
import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { compareVersion } from '@/core/version/compareVersion'

export interface ArrowTab {
  /**
   * Serves as the React key, so it must differ from tab to tab in a row.
   */
  value: string | number
  label?: string
  /** Where there is no label. */
  name?: string
  /** A picture's address, in the place of the arrow. */
  icon?: string
  active?: boolean
}

export interface ArrowTabRowProps<Tab extends ArrowTab> {
  tabs: readonly Tab[]
  /**
   * Gets the caller's own tab object, with whatever fields it has beyond these.
   */
  onTabClick: (tab: Tab) => void
  style?: StyleProp<ViewStyle>
  /**
   * When false, a tab's own `icon` is hidden as well. True by default.
   */
  arrowIcon?: boolean
  /** Values of active tabs, beside those whose own flag is set. */
  activeTabs?: readonly Tab['value'][]
}

/**
 * Sizes are shares of a 750-wide drawing: in a window of 375, text is 14 high, or 12 when `small`,
 * and is cut in the middle beyond a width of 90.
 */
const { TabsView, TabItem, TabText } = makeParts(tokens => ({
  TabsView: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: vwv(56),
    marginBottom: vwv(24),
  }),
  TabItem: touchable(
    { flexDirection: 'row', alignItems: 'center', flexShrink: 1, overflow: 'hidden', marginLeft: vwv(20) },
    { first: { marginLeft: 0 } },
  ),
  TabText: text(
    { maxWidth: vwv(180), fontSize: vwv(28), color: tokens['common-secondary'] },
    { small: { fontSize: vwv(24) }, active: { color: tokens['common-blue'] } },
  ),
}))

/** A row of filters, each with a small arrow. Several may be active. */
export function ArrowTabRow<Tab extends ArrowTab>({
  tabs,
  onTabClick,
  style,
  arrowIcon = true,
  activeTabs = [],
}: ArrowTabRowProps<Tab>) {
  const { auth_info } = usePageContext()
  const { tokens } = useTheme()
  // Versions for which the comparison gives less than 0 get the smaller text.
  const isSmall = compareVersion(auth_info.version, '6.1.68') < 0
  return (
    <TabsView style={style}>
      {tabs.map((tab, index) => {
        const { value, label, name, icon } = tab
        // Either source is enough, so leaving a value out of `activeTabs` does not turn off a tab
        // whose flag is set. `includes` compares strictly: 1 does not match "1".
        const isActive = activeTabs.includes(value) || Boolean(tab.active)
        return (
          <TabItem
            key={value}
            first={index === 0}
            aria-selected={isActive}
            activeOpacity={1}
            hitSlop={{ top: 12, bottom: 12 }}
            onPress={() => onTabClick(tab)}
          >
            <TabText numberOfLines={1} ellipsizeMode="middle" small={isSmall} active={isActive}>
              {label || name}
            </TabText>
            {arrowIcon ? (
              icon ? (
                <Image source={{ uri: icon }} style={{ width: 26, height: 15, marginLeft: 3 }} />
              ) : (
                <IconPicture kind="down" size={12} color={tokens[isActive ? 'common-blue' : 'common-secondary']} />
              )
            ) : null}
          </TabItem>
        )
      })}
    </TabsView>
  )
}
