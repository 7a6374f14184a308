/*
 * Shows `LoadingIcon` at its usual size, enlarged, and with another picture and tint.
 */
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { samplesOf } from '@/components/sample/Samples'
import refresh from '@/resource/kit/icon/refresh.png'

export default samplesOf(LoadingIcon, {
  平常: {},
  大: { style: { width: 32, height: 32 } },
  别的图片: { source: refresh, tintColor: '#0052FF' },
})
