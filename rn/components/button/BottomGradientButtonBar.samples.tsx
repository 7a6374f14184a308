import { View } from 'react-native'
import { BottomGradientButtonBar } from '@/components/button/BottomGradientButtonBar'
import type { Samples } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'

const lines = '页面的最后几行在按钮下面渐渐隐去。'.repeat(14)

const samples: Samples = {
  name: 'BottomGradientButtonBar',
  states: {
    平常: (
      <View>
        <Text style={{ lineHeight: 24, color: '#8A8D99' }}>{lines}</Text>
        <BottomGradientButtonBar title="立即沟通" onPress={() => {}} />
      </View>
    ),
  },
}
export default samples
