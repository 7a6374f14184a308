import type { ReactNode } from 'react'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { StatusLoader } from '@/components/loader/StatusLoader'
import { PageSpin } from '@/components/page/PageSpin'
import { StateMessage } from '@/components/page/StateMessage'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { LoadStatus } from '@/core/list/LoadStatus'

interface Props {
  /** Beside ours, callers say "fetching" for loading, and "finished", "idle" or nothing where the content is seen. */
  status?: LoadStatus | 'fetching' | 'finished' | 'idle' | ''
  zIndex?: number
  /** An empty one, as stores begin with, is the usual one. */
  errorText?: string
  errorBtnText?: string
  /** A second line under the error. */
  reason?: string
  errorClick?: () => void
  /** Pictures without words. */
  noTip?: boolean
  /** One line of text, for a page that has content already. */
  onlyTip?: boolean
  /** In the place of the spinner. */
  loadingComp?: ReactNode
  /** Of the spinner. */
  imageStyle?: StyleProp<ImageStyle>
  style?: StyleProp<ViewStyle>
}

const { Cover } = makeParts(() => ({
  Cover: view({ position: 'absolute', inset: 0 }, { zIndex: (zIndex: number) => ({ zIndex }) }),
}))

/**
 * For callers who name it: covers the page, or the part of it that it stands in, until there is something to show.
 * `BlockLoader` is the usual one.
 */
export function LoadingStatusView({
  status,
  zIndex,
  errorText,
  errorBtnText = '点击重试',
  reason,
  errorClick,
  noTip,
  onlyTip,
  loadingComp,
  imageStyle,
  style,
}: Props) {
  const isLoading = status === 'loading' || status === 'fetching'
  if (!isLoading && status !== 'error' && status !== 'empty') return null

  const title = errorText || '加载失败'
  if (onlyTip) {
    return (
      <StatusLoader status={status} errorText={`${title}，${errorBtnText}`} clickError={errorClick} style={style} />
    )
  }
  return (
    <Cover zIndex={zIndex} style={style}>
      {isLoading ? (loadingComp ?? <PageSpin tip={noTip ? '' : undefined} iconStyle={imageStyle} />) : null}
      {status === 'empty' && <StateMessage state="empty" title="暂无数据" />}
      {status === 'error' && (
        <StateMessage
          state="error"
          title={title}
          // Refusals of the server often say so themselves.
          desc={reason || (noTip || title.includes(tryLater) ? '' : tryLater)}
          btnText={errorBtnText}
          onPress={errorClick}
        />
      )}
    </Cover>
  )
}

const tryLater = '请稍后再试'

/** Beneath what is drawn beside it. */
export const loadingView = <LoadingStatusView status="loading" zIndex={-1} />

export default LoadingStatusView
