/*
 * Works out how much of the bar is there from the page's scroll offset and hands that to its
 * parts. The offset arrives either as the `scrollY` prop, which draws the bar again, or through
 * `updateByScrollY`, which only moves the shared animated value `presence`. The ground reads
 * `presence` in both cases, the title and icons only in the second. The functions passed in as
 * props, such as `getTitle`, run while drawing and so get the opacity of the last drawing. The
 * status bar is kept in step by `useImmersion`.
 */
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { BarFrame, BarTitle } from '@/components/bar/BarFrame'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { FadingIcon } from '@/components/bar/FadingIcon'
import { FadingRightSide } from '@/components/bar/FadingRightSide'
import type { FadingTitleBarProps } from '@/components/bar/FadingTitleBarProps'
import { OptionsMenu } from '@/components/bar/OptionsMenu'
import { SearchEntry } from '@/components/bar/SearchEntry'
import { themeOn } from '@/components/bar/themeOn'
import { useClosePage } from '@/components/bar/useClosePage'
import { useIsPast } from '@/components/bar/useIsPast'
import type { MenuHandle } from '@/components/menu/PopupMenu'
import { useTheme } from '@/components/theme/useTheme'
import { setStausBar } from '@/core/device/setStausBar'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { ThemeContext } from '@/core/theme/ThemeContext'

/**
 * Pulling the page down gives a negative offset, which counts as 0, and anything past the bar's
 * height counts as 1. With a height of 68, an offset of 17 gives 0.25.
 */
const opacityAt = (scrollY = 0) => Math.min(Math.max(0, scrollY) / BAR_HEIGHT, 1)

/**
 * The title bar of pages whose head is a picture: its ground fades in as the page scrolls. It takes room of its own, so a
 * page that scrolls beneath it lays it over its body. With `useSetNativeProps` nothing is drawn again for a scroll event:
 *
 *     <ScrollView onScroll={({ nativeEvent }) => bar.current?.updateByScrollY(nativeEvent.contentOffset.y)}>
 */
export function FadingTitleBar(bar: FadingTitleBarProps) {
  const { fullMode = false, useSetNativeProps = false, opacityLimit = 0.5 } = bar
  const { react_id } = usePageContext()
  const close = useClosePage()
  const menu = useRef<MenuHandle>(null)
  // Derived from the bar's own ground and passed down by `ThemeContext`, so the parts inside pick
  // ink that suits this bar rather than the page.
  const theme = themeOn(bar.bgColor, useTheme())

  const opacity = fullMode ? opacityAt(bar.scrollY) : 1
  // Strictly above the limit: an opacity of exactly 0.5 does not count as shown by default.
  const shouldShowAll = !fullMode || opacity > opacityLimit
  // One value for the life of the bar; a new one on each drawing would cut off what has been set
  // from the handle.
  const [presence] = useState(() => new Animated.Value(opacity))
  // Runs before the screen is painted, and only when the drawn opacity changes. A page that uses
  // the handle leaves `scrollY` alone, so drawing the bar for another reason does not throw the
  // fade back to the start.
  useLayoutEffect(() => presence.setValue(opacity), [presence, opacity])

  const fade = fullMode && useSetNativeProps ? { presence, limit: opacityLimit } : undefined
  const setStatusBar = useImmersion(bar.immerseMode, theme.isDark, fade !== undefined)
  // Without a dependency list the handle is renewed on each drawing, so it works with the current
  // `fullMode`, limit and theme.
  useImperativeHandle(bar.ref, () => ({
    updateByScrollY(scrollY) {
      const opacity = fullMode ? opacityAt(scrollY) : 1
      presence.setValue(opacity)
      setStatusBar(opacity > opacityLimit)
    },
  }))

  const openMenu = () => {
    // The keyboard goes before the menu opens. A host without this method skips the step.
    KeltoNative.hide_input?.(react_id)
    menu.current?.open()
  }
  const { leftIcon = DefaultIcons.back } = bar
  // `getTitle` wins over `title` even when it returns undefined.
  const title = bar.getTitle ? bar.getTitle(shouldShowAll, opacity) : bar.title
  return (
    <ThemeContext value={theme}>
      <BarFrame
        ground={
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              { backgroundColor: bar.bgColor ?? theme.tokens['bg-card'], opacity: presence },
            ]}
          />
        }
        noTopMargin={bar.noTopMargin}
        style={bar.rightTip1 || bar.rightTip2 ? styles.overPage : undefined}
        topColor={bar.transparentStatusBarBg ? undefined : theme.tokens['bg-card']}
        dividerLine={bar.dividerLine}
        left={
          bar.renderLeft ? (
            bar.renderLeft(shouldShowAll, opacity)
          ) : (
            <FadingIcon
              fade={fade}
              source={leftIcon}
              color={bar.leftIconColor}
              shownSource={DefaultIcons.back}
              label={leftIcon === DefaultIcons.close ? '关闭' : '返回'}
              onPress={bar.closeFunc ?? close}
            />
          )
        }
        center={
          <>
            {bar.iconView}
            {bar.renderIconView?.(shouldShowAll, opacity)}
            {bar.showSearchBar ? null : (
              <Animated.View style={[styles.title, { opacity: fade ? presence : 1 }]}>
                <BarTitle
                  accessibilityRole={title ? 'header' : undefined}
                  numberOfLines={bar.numberOfLines ?? 1}
                  style={[{ color: bar.getTitleColor?.(shouldShowAll || useSetNativeProps, opacity) }, bar.style]}
                >
                  {title}
                </BarTitle>
              </Animated.View>
            )}
          </>
        }
        middle={
          bar.showSearchBar ? (
            <SearchSlot
              render={bar.renderSearchBar}
              presence={presence}
              limit={fullMode ? opacityLimit : -1}
              shown={shouldShowAll}
              opacity={opacity}
            />
          ) : null
        }
        right={
          bar.renderRight
            ? bar.renderRight(shouldShowAll, opacity, openMenu)
            : (bar.rightNode ?? <FadingRightSide bar={bar} fade={fade} openMenu={openMenu} />)
        }
      >
        {bar.menu?.length ? <OptionsMenu ref={menu} menu={bar.menu} menuWrapStyle={bar.menuWrapStyle} /> : null}
      </BarFrame>
    </ThemeContext>
  )
}

/**
 * The signs of the status bar are light over a dark head when the page opens, and dark from its next drawing on. Where the
 * scroll offset is told without a drawing, they follow that.
 */
function useImmersion(immerseMode = false, isDark: boolean, followsScroll: boolean) {
  const { react_id } = usePageContext()
  // The last value asked for, before the theme is taken into account; undefined until the first
  // effect has run.
  const isLight = useRef<boolean>(undefined)

  const set = (light: boolean) => {
    isLight.current = light
    // On a dark theme the host gets false whatever is asked, as a shown bar is then just as dark
    // as the picture.
    setStausBar(react_id, light && !isDark)
  }
  // Runs after each drawing, but without `immerseMode` only the first one sets anything. Where the
  // bar follows the handle, later drawings leave the status bar to the function below.
  useEffect(() => {
    if (isLight.current === undefined) set(!immerseMode)
    else if (immerseMode && !followsScroll) set(true)
  })
  return (light: boolean) => {
    // Scroll events come in quick succession; the comparison lets only a crossing of the limit
    // through to the host.
    if (immerseMode && light !== isLight.current) set(light)
  }
}

interface SlotProps {
  render: FadingTitleBarProps['renderSearchBar']
  presence: Animated.Value
  /**
   * -1 without `fullMode`, which any opacity is above.
   */
  limit: number
  shown: boolean
  opacity: number
}

function SearchSlot({ render, presence, limit, shown, opacity }: SlotProps) {
  // Called here and not in the bar, so a drawing that the hook asks for stays within this slot.
  const isShown = useIsPast(presence, limit, shown)
  return render ? render(isShown, opacity) : <SearchEntry shown={isShown} />
}

const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  // A tip may hang down over what follows the bar.
  overPage: { zIndex: 1 },
})
