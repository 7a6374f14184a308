/*
 * Samples of the wide form button: plain, disabled, with its measures and enabled colours
 * replaced, with a header above it, and with a label long enough to try its single line.
 */
import { BottomActionButton } from '@/components/button/BottomActionButton'
import { Grey } from '@/components/sample/Grey'
import { samplesOf } from '@/components/sample/Samples'

/**
 * Does nothing, since the samples only show looks.
 */
const onPress = () => {}

export default samplesOf(
  BottomActionButton,
  {
    平常: { text: '提交', onPress },
    不可用: { text: '提交', disable: true, onPress },
    宽而圆: {
      text: '立即开通',
      offset: 16,
      radius: 24,
      height: 48,
      fontSize: 16,
      bgColor: '#EDCD9F',
      textColor: '#573300',
      onPress,
    },
    上方有话: {
      text: '同意并继续',
      offset: 16,
      header: <Grey style={{ marginBottom: 8, textAlign: 'center', fontSize: 12 }}>提交后不能修改</Grey>,
      onPress,
    },
    长文字: { text: '确认以上信息全部属实并提交给平台审核', onPress },
  },
  { alsoCalled: ['WideButton'] },
)
