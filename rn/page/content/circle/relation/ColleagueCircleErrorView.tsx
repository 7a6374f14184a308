/*
 * Fills the whole page with a title bar and the reason of a failure, so that the member keeps the
 * usual heading even when there is no circle to show beneath it.
 */
import { TitleBar } from '@/components/bar/TitleBar'
import { StateMessage } from '@/components/page/StateMessage'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

const { Frame } = makeParts(tokens => ({ Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

/** In the place of a circle that cannot be shown. */
export const ColleagueCircleErrorView = ({ error_msg }: { error_msg?: string }) => (
  <Frame>
    <TitleBar title="同事圈" dividerLine />
    <StateMessage state="error" title={error_msg} />
  </Frame>
)
