import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { PageSpin } from '@/components/page/PageSpin'
import { StateMessage } from '@/components/page/StateMessage'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FeedHomeSkeleton } from '@/components/skeleton/FeedHomeSkeleton'
import type { LoadStatus } from '@/core/list/LoadStatus'

interface Props {
  status?: LoadStatus
  loadingType?: 'skeleton' | 'spin'
  CustomLoadingView?: ReactNode
  loaderErrorTitle?: string
  /** A second line under the title. */
  loaderErrorDesc?: string
  /** A picture's address, in the place of the kit's own. */
  errorImg?: string
  onErrorClick?: () => void
  emptyImg?: string
  emptyText?: ReactNode
  /** Over a list that is always drawn, the block is laid with `StyleSheet.absoluteFill`. */
  wrapperStyle?: StyleProp<ViewStyle>
}

const { Block } = makeParts(() => ({
  Block: view({ flexGrow: 1, flexShrink: 1, justifyContent: 'center', minHeight: 120 }),
}))

/** Stands in the place of a part of a page while that loads, has failed or is empty. On "success" it takes no room. */
export function BlockLoader({
  status = 'success',
  loadingType = 'spin',
  CustomLoadingView,
  loaderErrorTitle,
  loaderErrorDesc,
  errorImg,
  onErrorClick,
  emptyImg,
  emptyText = '暂无数据',
  wrapperStyle,
}: Props) {
  if (status === 'loading') {
    const loadingView = loadingType === 'skeleton' ? <FeedHomeSkeleton /> : <PageSpin />
    return <Block style={wrapperStyle}>{CustomLoadingView ?? loadingView}</Block>
  }
  if (status === 'error') {
    return (
      <StateMessage
        state="error"
        image={errorImg}
        title={loaderErrorTitle || '加载失败'}
        desc={loaderErrorDesc}
        btnText="点击重试"
        onPress={onErrorClick}
        style={wrapperStyle}
      />
    )
  }
  if (status === 'empty') return <StateMessage state="empty" image={emptyImg} title={emptyText} style={wrapperStyle} />
  return null
}
