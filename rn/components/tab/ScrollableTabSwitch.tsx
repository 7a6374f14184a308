/*
 * Draws equal tabs on a rounded track, with a thumb that slides beneath the labels. The
 * surrounding tab view owns the state: a press calls `goToPage`, `activeTab` marks the label, and
 * `scrollValue` shifts the thumb. So the thumb can stand between two tabs during a swipe, while a
 * label changes only with `activeTab`.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, netImage, text, touchable, view } from '@/components/parts/Part'
import type { TabBarProps } from '@/components/tab/TabBarProps'

interface SwitchTab {
  /**
   * Also the key of its tab, so it must differ from the others.
   */
  label: string
  /** A picture's address. */
  icon?: string
  listType?: string
}

interface Props extends TabBarProps {
  /** In the place of the pages' labels. */
  customTabs?: readonly SwitchTab[]
  /** Where it is not as wide as the tab view. */
  customContainerWidth?: number
  /**
   * Laid over the track last. The thumb is measured from `customContainerWidth` or
   * `containerWidth` alone, so a width given here does not reach it.
   */
  style?: StyleProp<ViewStyle>
}

/**
 * The gap between track and thumb on each side. It leaves the thumb 40 − 2 × 2 = 36 high, and its
 * radius of 18 is half of that.
 */
const inset = 2

const { Track, Thumb, Tab, Icon, Label } = makeParts(tokens => ({
  Track: view({
    flexDirection: 'row',
    height: 40,
    padding: inset,
    borderRadius: 20,
    backgroundColor: tokens['common-border'],
  }),
  Thumb: animatedView({
    position: 'absolute',
    top: inset,
    bottom: inset,
    left: inset,
    borderRadius: 18,
    backgroundColor: tokens['bg-card'],
  }),
  Tab: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }),
  Icon: netImage({ width: 20, height: 20, marginRight: 6, borderRadius: 10 }),
  Label: text(
    { fontSize: 14, color: tokens['common-secondary'] },
    { active: { fontWeight: 'bold', color: tokens['common-primary'] } },
  ),
}))

/** The bar of a tab view with two or three pages: a switch, whose thumb follows the pages. */
export function ScrollableTabSwitch({ customTabs, customContainerWidth, style, tabs = [], ...bar }: Props) {
  const { activeTab, goToPage, scrollValue, containerWidth = 0 } = bar
  // Custom tabs are matched to pages by index alone, so they must stand in the order of the pages.
  const shown: readonly SwitchTab[] = customTabs ?? tabs.map(label => ({ label }))
  // Both gaps are taken off before the rest is shared: 240 with two tabs gives (240 − 4) / 2 = 118
  // for each.
  const width = ((customContainerWidth ?? containerWidth) - 2 * inset) / shown.length
  // At least 1, as a single tab would otherwise give an input range from 0 to 0. With three tabs
  // of 118 the places 0 to 2 become shifts of 0 to 236, so place 0.5 puts the thumb at 59. The
  // clamp holds it on the track when the pages are pulled past an end.
  const last = Math.max(1, shown.length - 1)
  return (
    <Track accessibilityRole="tablist" style={[{ width: customContainerWidth }, style]}>
      <Thumb
        style={{
          width,
          transform: [
            {
              translateX:
                scrollValue?.interpolate({
                  inputRange: [0, last],
                  outputRange: [0, last * width],
                  extrapolate: 'clamp',
                }) ?? 0,
            },
          ],
        }}
      />
      {shown.map(({ label, icon }, index) => (
        <Tab
          key={label}
          accessibilityRole="tab"
          aria-selected={index === activeTab}
          activeOpacity={0.8}
          onPress={() => goToPage?.(index)}
        >
          {icon ? <Icon source={{ uri: icon }} /> : null}
          <Label numberOfLines={1} active={index === activeTab}>
            {label}
          </Label>
        </Tab>
      ))}
    </Track>
  )
}
