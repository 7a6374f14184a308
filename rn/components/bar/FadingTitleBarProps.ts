import type { ReactNode, Ref } from 'react'
import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { ImageIconProps } from '@/components/bar/ImageIcon'
import type { BarMenuOption } from '@/components/bar/OptionsMenu'

/** `shouldShowAll` tells whether the bar counts as shown; the opacity is that of its ground. */
type Read<Result> = (shouldShowAll: boolean, opacity: number) => Result
type Press = ImageIconProps['onPress']

export interface FadingTitleBarHandle {
  updateByScrollY: (scrollY: number) => void
}

export interface FadingTitleBarProps {
  ref?: Ref<FadingTitleBarHandle>
  title?: string
  getTitle?: Read<string | undefined>
  getTitleColor?: Read<string | undefined>
  /** Of the title's text. */
  style?: StyleProp<TextStyle>
  numberOfLines?: number

  /** The ground fades in with the page's scroll offset. */
  fullMode?: boolean
  scrollY?: number
  /** The page tells the offset by `updateByScrollY`, and draws nothing for it. */
  useSetNativeProps?: boolean
  /** Above this opacity the bar counts as shown. */
  opacityLimit?: number
  bgColor?: string
  transparentStatusBarBg?: boolean
  noTopMargin?: boolean
  /** A picture or a dark ground lies under the status bar. */
  immerseMode?: boolean
  dividerLine?: boolean

  leftIcon?: ImageSourcePropType
  /** Of the default icon over the head of the page, where the bar's ink would not be seen. */
  leftIconColor?: string
  renderLeft?: Read<ReactNode>
  /** In the place of closing the page. */
  closeFunc?: () => void

  renderRight?: (shouldShowAll: boolean, opacity: number, openMenu: () => void) => ReactNode
  /** In the place of all that the bar draws on the right. */
  rightNode?: ReactNode
  /** Of the button that opens the menu: there is none without a menu. */
  rightIcon?: ImageSourcePropType
  onPressRightIcon?: Press
  rightIconStyle?: StyleProp<ImageStyle>
  rightIcon1?: ImageSourcePropType
  onPressRightIcon1?: Press
  rightIcon1Style?: StyleProp<ImageStyle>
  rightIcon1Label?: string
  rightTip1?: ReactNode
  rightIcon2?: ImageSourcePropType
  /** In its place once the bar is shown. */
  rightIcon2Default?: ImageSourcePropType
  onPressRightIcon2?: Press
  rightIcon2IconStyle?: StyleProp<ImageStyle>
  rightIcon2Label?: string
  rightTip2?: ReactNode
  rightText?: string
  onPressRightText?: () => void
  menu?: readonly BarMenuOption[]
  menuWrapStyle?: StyleProp<ViewStyle>

  /** Stand before the title. */
  iconView?: ReactNode
  renderIconView?: Read<ReactNode>
  showSearchBar?: boolean
  renderSearchBar?: Read<ReactNode>
}
