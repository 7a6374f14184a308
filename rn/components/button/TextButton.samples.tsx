/*
 * Shows the text button in its default form, in other sizes, disabled, with a prefix, and with a
 * look of the caller's own.
 */
import { View } from 'react-native'
import { TextButton } from '@/components/button/TextButton'
import { IconPicture } from '@/components/icon/IconPicture'
import { samplesOf } from '@/components/sample/Samples'

const onPress = () => {}
/**
 * Brings its own margin, because TextButton adds none between a prefix and the text.
 */
const prefix = (
  <View style={{ marginRight: 4 }}>
    <IconPicture kind="plus" size={8} color="white" />
  </View>
)

export default samplesOf(
  TextButton,
  {
    平常: { text: '创建', onPress },
    加好友: { text: '好友', prefix, size: 's', type: 'exact', onPress },
    已申请: { text: '已申请', size: 's', type: 'exact', disabled: true, onPress },
    大一些: { text: '上传名片', size: 'm', type: 'exact', onPress },
    自己的样子: { text: '去发布', style: { width: 128, height: 44, borderRadius: 22 }, textStyle: { fontSize: 14 } },
  },
  { inline: true, alsoCalled: ['Button'] },
)
