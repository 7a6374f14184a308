import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { LoaderParts } from '@/components/loader/LoaderParts'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import type { LoadStatus } from '@/core/list/LoadStatus'
import refresh from '@/resource/kit/icon/refresh.png'

interface Props {
  /** Beside ours, callers say "fetching" for loading, and "idle" or nothing for a rest in which nothing is drawn. */
  status?: LoadStatus | 'fetching' | 'idle' | ''
  loadingText?: string
  /** False: pictures alone, where there is no room for words. */
  isShowText?: boolean
  /** The turning picture, where it is not the kit's own. */
  loadUrl?: string
  imageStyle?: StyleProp<ImageStyle>
  errorText?: string
  clickError?: () => void
  style?: StyleProp<ViewStyle>
}

const { Container, LoadingText, LoadErrorText, FinishedText } = LoaderParts

const { Retry, Again } = makeParts(tokens => ({
  Retry: touchable({ flexShrink: 1, height: '100%', paddingHorizontal: 24, justifyContent: 'center' }),
  Again: image({ width: 16, height: 16, tintColor: tokens['common-tertiary'] }),
}))

/**
 * For callers who name it: the state of loading in one row, at the end of a list or inside of a button. `FooterLoader`
 * is the usual one.
 */
export function StatusLoader({
  status,
  loadingText = '加载中',
  isShowText = true,
  loadUrl,
  imageStyle,
  errorText = '加载失败，点击重试',
  clickError,
  style,
}: Props) {
  if (status === 'fetching' || status === 'loading') {
    return (
      <Container style={style}>
        <LoadingIcon source={loadUrl ? { uri: loadUrl } : undefined} style={imageStyle} />
        {isShowText && loadingText ? <LoadingText>{loadingText}</LoadingText> : null}
      </Container>
    )
  }
  if (status === 'error') {
    return (
      <Container style={style}>
        <Retry disabled={!clickError} accessibilityLabel={errorText} onPress={clickError}>
          {isShowText ? (
            <LoadErrorText numberOfLines={1}>{errorText}</LoadErrorText>
          ) : (
            <Again source={refresh} style={imageStyle} />
          )}
        </Retry>
      </Container>
    )
  }
  if (status === 'empty') {
    return (
      <Container style={style}>
        <FinishedText>暂无数据</FinishedText>
      </Container>
    )
  }
  return null
}
