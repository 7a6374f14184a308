/*
 * Shows the row unticked, ticked from the start, and with a title longer than one line.
 */
import { CheckRow } from '@/components/choice/CheckRow'
import { samplesOf } from '@/components/sample/Samples'

const onClick = () => {}

export default samplesOf(CheckRow, {
  未选: { title: '同时分享到动态', onClick },
  已选: { title: '不再提醒', defaultSelect: true, onClick },
  长文字: { title: '我已经阅读并且同意平台的服务条款、隐私政策以及儿童个人信息保护规则，并愿意遵守', onClick },
})
