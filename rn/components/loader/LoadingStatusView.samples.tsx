/*
 * Shows `LoadingStatusView` both as a cover and as a single line of text.
 */
import { LoadingStatusView } from '@/components/loader/LoadingStatusView'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'

const errorClick = () => {}

/**
 * The covering states are positioned absolutely and take their size from a parent, hence the
 * stage. With `onlyTip` the cover is left out, so those two stand on their own.
 */
const samples: Samples = {
  name: 'LoadingStatusView',
  alsoCalled: ['PageLoadView', 'PageLoaderView', 'PageStatusView', 'LoadView', 'LoadingErrorView', 'LoadingStateView'],
  states: {
    ...allOnStage(
      {
        加载中: <LoadingStatusView status="loading" />,
        失败: <LoadingStatusView status="error" errorClick={errorClick} />,
        原因: (
          <LoadingStatusView
            status="error"
            errorText="这篇文章暂时打不开"
            reason="作者正在修改，完成后会重新发布"
            errorBtnText="再看看"
            errorClick={errorClick}
          />
        ),
        没有数据: <LoadingStatusView status="empty" />,
      },
      340,
    ),
    只有提示: <LoadingStatusView onlyTip status="fetching" />,
    只有失败的提示: <LoadingStatusView onlyTip status="error" errorClick={errorClick} />,
  },
}
export default samples
