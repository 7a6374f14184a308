/*
 * Turns the flat `right…` props of the title bar into a row of buttons, each drawn only when its
 * icon, menu or text is given. The second icon stands before the first, then come the menu's
 * button and the text. Every icon goes through `FadingIcon`, which swaps to `shownSource` only
 * when it receives a `fade`.
 */
import { BarSide } from '@/components/bar/BarFrame'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { type Fade, FadingIcon } from '@/components/bar/FadingIcon'
import type { FadingTitleBarProps } from '@/components/bar/FadingTitleBarProps'
import { RightButton } from '@/components/bar/RightButton'

interface Props {
  bar: FadingTitleBarProps
  /**
   * Left out unless the bar follows `updateByScrollY`; the icons then keep their `source` and
   * `shownSource` is ignored.
   */
  fade?: Fade
  openMenu: () => void
}

/** What a fading title bar draws on the right by itself: up to two icons, the menu's button, a text button. */
export const FadingRightSide = ({ bar, fade, openMenu }: Props) => (
  <BarSide>
    {bar.rightIcon2 ? (
      <FadingIcon
        fade={fade}
        source={bar.rightIcon2}
        shownSource={bar.rightIcon2Default}
        iconStyle={bar.rightIcon2IconStyle}
        label={bar.rightIcon2Label}
        tip={bar.rightTip2}
        onPress={bar.onPressRightIcon2}
      />
    ) : null}
    {bar.rightIcon1 ? (
      <FadingIcon
        fade={fade}
        source={bar.rightIcon1}
        shownSource={DefaultIcons.share}
        iconStyle={bar.rightIcon1Style}
        label={bar.rightIcon1Label}
        tip={bar.rightTip1}
        onPress={bar.onPressRightIcon1}
      />
    ) : null}
    {bar.menu?.length ? (
      <FadingIcon
        fade={fade}
        source={bar.rightIcon ?? DefaultIcons.more}
        shownSource={DefaultIcons.more}
        iconStyle={bar.rightIconStyle}
        label="更多"
        onPress={event => {
          // The page's own handler runs before the menu opens, so it can act on the press but not
          // replace the menu.
          bar.onPressRightIcon?.(event)
          openMenu()
        }}
      />
    ) : null}
    {bar.rightText ? <RightButton onPress={bar.onPressRightText}>{bar.rightText}</RightButton> : null}
  </BarSide>
)
