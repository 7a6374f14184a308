import { type ComponentProps, memo, useState } from 'react'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { isIphoneX } from '@/core/device/screen'
import { currentPage } from '@/core/page/currentPage'
import { gte } from '@/core/version/gte'

interface Props {
  finished?: boolean
  status?: ComponentProps<typeof FooterLoader>['status']
  errorClick?: () => void
}

const { Frame, End, Line, Spacer } = makeParts((tokens, isDark) => ({
  Frame: view({ marginBottom: isIphoneX() ? 18 : 0 }),
  End: view({ paddingVertical: 22, alignItems: 'center', justifyContent: 'center' }),
  Line: text({ fontSize: 14, color: isDark ? tokens['common-tertiary'] : '#B1B6C1' }),
  Spacer: view({ height: 70 }),
}))

/**
 * For callers who name it: the footer of a list under the bar that newer versions of the app keep at the bottom.
 * `FooterLoader` is the usual one.
 */
export const EndOfListFooter = memo(function EndOfListFooter({ finished, status, errorClick }: Props) {
  const [hasBar] = useState(() => gte(currentPage.auth_info.version, '6.0.0'))
  return (
    <Frame>
      {finished ? (
        <End>
          <Line>已经到底了</Line>
        </End>
      ) : (
        <FooterLoader status={status} onErrorClick={errorClick} />
      )}
      {hasBar ? <Spacer /> : null}
    </Frame>
  )
})
