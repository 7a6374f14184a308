import { FooterLoader } from '@/components/loader/FooterLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import type { LoadStatus } from '@/core/list/LoadStatus'

interface Props {
  /** Goes on to the next tab. */
  onFooterPress: () => void
  loaderStatus: LoadStatus
  /** More pages follow while it is set. */
  remain?: number
  /** Why the latest page has failed. */
  errorMsg?: string
  /** Loads once more what has failed. */
  onErrorClick: () => void
}

const { Next, NextText } = makeParts(tokens => ({
  Next: touchable({ height: 44, justifyContent: 'center', paddingHorizontal: 24 }),
  NextText: text({ fontSize: 14, color: tokens['common-link'] }),
}))

/** The end of a list under the tabs: how it loads, and when all of it is there the way to the next tab. */
export function HotRankListFooter({ onFooterPress, loaderStatus, remain, errorMsg, onErrorClick }: Props) {
  const isWhole = loaderStatus === 'success' && !remain
  return (
    <FooterLoader
      status={isWhole ? 'empty' : loaderStatus}
      errorText={errorMsg && `${errorMsg}，点击重试`}
      onErrorClick={onErrorClick}
      footerText={
        <Next pressThrottle={800} onPress={onFooterPress}>
          <NextText>看看下一个榜单</NextText>
        </Next>
      }
    />
  )
}
