/*
 * Shows the bar over a page of text, in its one visible state.
 */
import { View } from 'react-native'
import { BottomGradientButtonBar } from '@/components/button/BottomGradientButtonBar'
import { Grey } from '@/components/sample/Grey'
import type { Samples } from '@/components/sample/Samples'

/**
 * Repeated so that the text runs on beneath the bar, which lies over the end of the surrounding
 * `View`.
 */
const lines = '页面的最后几行在按钮下面渐渐隐去。'.repeat(14)

const samples: Samples = {
  name: 'BottomGradientButtonBar',
  states: {
    平常: (
      <View>
        <Grey style={{ lineHeight: 24 }}>{lines}</Grey>
        <BottomGradientButtonBar title="立即沟通" onPress={() => {}} />
      </View>
    ),
  },
}
export default samples
