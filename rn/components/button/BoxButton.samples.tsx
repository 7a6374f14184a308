/*
 * Samples of the fixed-width button: primary, white with an icon, disabled, and with a label too
 * long for its room.
 */
import { BoxButton } from '@/components/button/BoxButton'
import { samplesOf } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import share from '@/resource/kit/icon/share.png'

const onPress = () => {}
/**
 * A half-clear grey edge, without which the white button would not stand out from a white page.
 */
const onPage = { borderWidth: 1, borderColor: '#8884' }

export default samplesOf(
  BoxButton,
  {
    平常: { text: '去完善', onPress },
    白色: { text: '分享名片', type: 'white', icon: getResourceUri({ url: share }), style: onPage, onPress },
    不可用: { text: '已提交', disabled: true, onPress },
    长文字: { text: '这个按钮上的字太长了', onPress },
  },
  { inline: true },
)
