import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { EmptyDataParts } from '@/components/empty/EmptyDataParts'
import { NO_DATA_IMAGE } from '@/components/empty/statePictures'

interface Props {
  text?: string
  show_text?: boolean
  /** A picture's address. */
  uri?: string
  wrapper_style?: StyleProp<ViewStyle>
  images_style?: StyleProp<ImageStyle>
}

const { Main, IMG, Desc } = EmptyDataParts

/** For callers who name it: fills the place of a list that has nothing to show. `BlockLoader` is the usual one. */
export const EmptyDataView = ({ text = '暂无数据', show_text = true, uri, wrapper_style, images_style }: Props) => (
  <Main style={wrapper_style}>
    <IMG source={{ uri: uri || NO_DATA_IMAGE }} resizeMode="contain" resizeMethod="resize" style={images_style} />
    {show_text && text ? <Desc>{text}</Desc> : null}
  </Main>
)
