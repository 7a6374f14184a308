import { StatusLoader } from '@/components/loader/StatusLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'
import type { LoadStatus } from '@/core/list/LoadStatus'

interface Props {
  /** 0 when there are no more pages. */
  remain?: number
  loadMoreStatus?: LoadStatus | 'idle'
  clickError?: () => void
  textFull?: string
}

const { Footer, End } = makeParts((tokens, isDark) => ({
  Footer: view({ height: 44, alignItems: 'center', justifyContent: 'center', marginBottom: calcPaddingBottom() }),
  End: text({ textAlign: 'center', fontSize: 14, color: isDark ? tokens['common-tertiary'] : '#CFCFCF' }),
}))

const imageStyle = { width: 17, height: 17 }
const nothing = () => {}

/**
 * For callers who name it: the end of a list whose server says whether pages remain. `FooterLoader` is the usual one.
 */
export function RemainFooter({ remain, loadMoreStatus, clickError = nothing, textFull = '- 没有更多了 -' }: Props) {
  const status = loadMoreStatus === 'loading' ? 'fetching' : loadMoreStatus === 'error' ? 'error' : 'idle'
  return (
    <Footer>
      {remain === 0 ? (
        <End>{textFull}</End>
      ) : (
        <StatusLoader status={status} imageStyle={imageStyle} clickError={clickError} />
      )}
    </Footer>
  )
}
