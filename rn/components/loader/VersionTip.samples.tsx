/*
 * Shows the tip with the kit's sign, with no picture, and with a long text for its single line.
 */
import { VersionTip } from '@/components/loader/VersionTip'
import type { Samples } from '@/components/sample/Samples'

const samples: Samples = {
  name: 'VersionTip',
  states: {
    平常: <VersionTip />,
    没有图标: <VersionTip icon="" tip="这条内容需要新版本才能查看" />,
    长文字: <VersionTip tip="当前版本过低，无法展示这个卡片里的投票、问答和直播预约，请升级后查看" />,
  },
}
export default samples
