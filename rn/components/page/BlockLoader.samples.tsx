/*
 * Lists the looks of `BlockLoader` for the samples: three ways of loading, three failures and two
 * empty blocks. "success" has no sample, since the block then draws nothing.
 */
import { EMPTY_STATE_IMAGE_4 } from '@/components/empty/statePictures'
import { LoadingSpinner } from '@/components/loader/LoadingSpinner'
import { BlockLoader } from '@/components/page/BlockLoader'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import deleted from '@/resource/kit/state/deleted.png'

/**
 * Does nothing when tapped, yet has to be given: `StateMessage` draws 点击重试 only if it has a
 * handler as well as the text. 不能重试 leaves it out and so shows no button.
 */
const onErrorClick = () => {}
/**
 * `errorImg` wants an address, which `StateMessage` wraps as `{ uri }`, so the imported picture is
 * turned into one first.
 */
const deletedPicture = getResourceUri({ url: deleted })

const samples: Samples = {
  name: 'BlockLoader',
  states: allOnStage(
    {
      加载中: <BlockLoader status="loading" />,
      骨架: <BlockLoader status="loading" loadingType="skeleton" />,
      自己的加载: <BlockLoader status="loading" CustomLoadingView={<LoadingSpinner />} />,
      失败: <BlockLoader status="error" onErrorClick={onErrorClick} />,
      失败的原因: (
        <BlockLoader
          status="error"
          loaderErrorTitle="服务器开小差了"
          loaderErrorDesc="请检查网络连接后再试一次"
          onErrorClick={onErrorClick}
        />
      ),
      不能重试: <BlockLoader status="error" errorImg={deletedPicture} loaderErrorTitle="该内容已经被作者删除" />,
      空: <BlockLoader status="empty" />,
      自己的图片: <BlockLoader status="empty" emptyImg={EMPTY_STATE_IMAGE_4} emptyText="没有找到同事" />,
    },
    320,
  ),
}
export default samples
