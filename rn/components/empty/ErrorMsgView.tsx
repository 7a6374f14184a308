import { PageStateParts } from '@/components/page/PageStateParts'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import failed from '@/resource/kit/state/failed.png'

const { Column } = makeParts(() => ({
  Column: view({ alignItems: 'center', justifyContent: 'center', paddingTop: 100, paddingHorizontal: 32 }),
}))
const { blockerImage: BlockerImage, loadErrorTitle: LoadErrorTitle } = PageStateParts

/** For callers who name it: why there is nothing to see. `BlockLoader` is the usual one. */
export const ErrorMsgView = ({ errorMsg }: { errorMsg?: string }) => (
  <Column>
    <BlockerImage source={failed} resizeMode="contain" />
    {errorMsg ? <LoadErrorTitle>{errorMsg}</LoadErrorTitle> : null}
  </Column>
)
