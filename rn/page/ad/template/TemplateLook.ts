import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'

/** What whoever places an ad says of its look. */
export interface TemplateLook {
  viewStyle?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
  markStyle?: StyleProp<TextStyle>
  /** Beside a picture on the right the text always has three lines. */
  textLine?: number
  textStyle?: StyleProp<TextStyle>
  /** Where the picture stands beside a text. */
  imageDirection?: 'left' | 'right'
  /** A banner is as high as its picture asks for. */
  autoSetHeight?: boolean
}

interface Picture {
  url: string
  width?: number
  height?: number
}

/** An ad, whichever server sent it. */
export interface TemplateAd {
  template_id?: number | string
  pictures: readonly Picture[]
  text?: string
  ad_mark?: boolean | number
  close?: boolean | number
  adaptType?: number
}

export interface LayoutProps extends TemplateLook {
  ad: TemplateAd
  onPress: () => void
  /** Nothing happens when the ad may not be closed. */
  onClose: () => void
}
