/*
 * Fills the dark bar with a back button and a title, as a single state for the sample list.
 */
import { View } from 'react-native'
import { DarkBarParts } from '@/components/bar/DarkBarParts'
import type { Samples } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'
import back from '@/resource/kit/icon/back.png'

const { MenusBox, Bar, Options, GobackWrap, Goback } = DarkBarParts

/**
 * `MenusBox` is positioned absolutely and adds no height to its parent, so the state wraps it in a
 * view with a fixed height of 68.
 */
const samples: Samples = {
  name: 'DarkBarParts',
  alsoCalled: ['MenusBox'],
  states: {
    平常: (
      <View style={{ height: 68 }}>
        <MenusBox>
          <Bar isHeight={24} />
          <Options>
            <GobackWrap accessibilityLabel="返回">
              <Goback source={back} tintColor="#FFFFFF" />
            </GobackWrap>
            <Text style={{ fontSize: 17, color: '#FFFFFF' }}>直播回放</Text>
          </Options>
        </MenusBox>
      </View>
    ),
  },
}
export default samples
