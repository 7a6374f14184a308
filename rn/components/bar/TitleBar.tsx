import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { AnimatedTitleBar } from '@/components/bar/AnimatedTitleBar'
import { BackButton } from '@/components/bar/BackButton'
import { BarFrame, BarSide, BarTitle } from '@/components/bar/BarFrame'
import { type BarOption, BarOptions } from '@/components/bar/BarOptions'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { MoreMenu, type MoreMenuRecord } from '@/components/bar/MoreMenu'
import { TitleTabs } from '@/components/bar/TitleTabs'
import { useBarTheme } from '@/components/bar/useBarTheme'
import { ThemeContext } from '@/core/theme/ThemeContext'

export interface TitleBarHandle {
  /** Shows those of the bar's options whose flag is set. */
  initRightNodesList: (flags: Record<string, boolean | undefined>) => void
}

interface Props {
  ref?: Ref<TitleBarHandle>
  title?: string
  /** In the place of the back button. */
  leftComponent?: ReactNode
  rightComponent?: ReactNode
  /** The bar stands on dark ground. */
  dark?: boolean
  /** Of the whole bar, such as another ground. */
  style?: StyleProp<ViewStyle>
  dividerLine?: boolean
  /** Shows a button with three dots. */
  handleMore?: () => void

  /** A switch in the place of the title. */
  titleTabs?: readonly string[]
  currentIndex?: number
  onTabChange?: (index: number) => void

  moreMenu?: MoreMenuRecord | false
  onMoreMenuSelected?: (index: number) => void
  /** None is shown before `initRightNodesList`. */
  menuOptions?: readonly BarOption[]
}

function PlainTitleBar({ ref, title, leftComponent, rightComponent, dark, style, dividerLine, ...bar }: Props) {
  const theme = useBarTheme(dark)
  const [flags, setFlags] = useState<Record<string, boolean | undefined>>({})
  useImperativeHandle(ref, () => ({ initRightNodesList: setFlags }), [])

  const { titleTabs, currentIndex, onTabChange, handleMore, moreMenu, onMoreMenuSelected, menuOptions = [] } = bar
  return (
    <ThemeContext value={theme}>
      <BarFrame
        style={[{ backgroundColor: theme.tokens['bg-card'] }, style]}
        dividerLine={dividerLine}
        left={leftComponent ?? <BackButton />}
        center={
          titleTabs ? (
            <TitleTabs titleTabs={titleTabs} currentIndex={currentIndex} onTabChange={onTabChange} />
          ) : (
            <BarTitle accessibilityRole={title ? 'header' : undefined} numberOfLines={1}>
              {title}
            </BarTitle>
          )
        }
        right={
          <BarSide>
            {rightComponent}
            <BarOptions menuOptions={menuOptions.filter(({ code }) => flags[code])} />
            {handleMore ? <ImageIcon source={DefaultIcons.more} label="更多" onPress={handleMore} /> : null}
            {moreMenu && moreMenu.menuItemList.length > 0 ? (
              <MoreMenu moreMenu={moreMenu} onMoreMenuSelected={onMoreMenuSelected} />
            ) : null}
          </BarSide>
        }
      />
    </ThemeContext>
  )
}

/** The title bar of a page. `TitleBar.AnimatedTitleBar` lies over a page and follows its scrolling. */
export const TitleBar = Object.assign(PlainTitleBar, { displayName: 'TitleBar', AnimatedTitleBar })

export default TitleBar
