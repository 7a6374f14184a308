/*
 * On iOS, passes image addresses through `localFile`, both for drawing and for `getSize`; on other
 * platforms the web image is used as it is.
 */
import type { ImageProps } from 'react-native'
import { Image as WebImage } from 'react-native-web'
import { localFile } from './localFile'
import { Platform } from './Platform'

const withServedFile = (source: ImageProps['source']) =>
  source && typeof source === 'object' && 'uri' in source ? { ...source, uri: localFile(source.uri) } : source

const PhoneImage = (props: ImageProps) => <WebImage {...props} source={withServedFile(props.source)} />

const getSize = ((address: string, ...answers: []) =>
  WebImage.getSize(localFile(address), ...answers)) as typeof WebImage.getSize

/**
 * `getSize` comes last, so that it replaces the one copied from `WebImage`.
 */
export const Image: typeof WebImage =
  Platform.OS === 'ios' ? Object.assign(PhoneImage, WebImage, { getSize }) : WebImage
