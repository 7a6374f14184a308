/*
 * Turns the load status of a list's next page into the footer below its rows. One frame holds a
 * spinner, the closing words or a line to tap for a retry, depending on the status. The closing
 * and error texts may be strings or elements, and go through `textOrElement` together with the
 * text part of their branch.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { LoadingIconProps } from '@/components/loader/LoadingIcon'
import { Spin } from '@/components/loader/Spin'
import { textOrElement } from '@/components/loader/textOrElement'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { getSafeBottomMargin } from '@/core/device/screen'
import type { LoadStatus } from '@/core/list/LoadStatus'

interface Props {
  /** Of the next page. "success" takes no room; the two further words of callers leave the footer's place empty. */
  status?: LoadStatus | 'idle' | 'fetching'
  /**
   * Has no default, unlike the other two texts: when left out, `Spin` gets undefined as its tip.
   */
  loadingText?: ReactNode
  imageStyle?: LoadingIconProps['style']
  footerText?: ReactNode
  errorText?: ReactNode
  onErrorClick?: () => void
  wrapperStyle?: StyleProp<ViewStyle>
}

const { Footer, Retry, End, Failure } = makeParts((tokens, isDark) => ({
  Footer: view({ minHeight: 44, alignItems: 'center', justifyContent: 'center', marginBottom: getSafeBottomMargin() }),
  Retry: touchable({ flexGrow: 1, paddingHorizontal: 24, alignItems: 'center', justifyContent: 'center' }),
  End: text({ fontSize: 14, color: isDark ? tokens['common-tertiary'] : '#CFCFCF' }),
  Failure: text({ fontSize: 14, color: tokens['common-link'] }),
}))

const usualImage = { width: 17, height: 17 }

/** The end of a list: more is loading, has failed, or there is no more. */
export function FooterLoader({
  status,
  loadingText,
  imageStyle = usualImage,
  footerText = '- 我是有底线的 -',
  errorText = '加载失败，点击重试',
  onErrorClick,
  wrapperStyle,
}: Props) {
  // An omitted status does not end here: it matches no branch below, and the frame is drawn empty.
  if (status === 'success') return null
  return (
    <Footer style={wrapperStyle}>
      {status === 'loading' && <Spin tip={loadingText} iconStyle={imageStyle} />}
      {status === 'empty' && textOrElement(End, footerText)}
      {status === 'error' && <Retry onPress={onErrorClick}>{textOrElement(Failure, errorText)}</Retry>}
    </Footer>
  )
}
