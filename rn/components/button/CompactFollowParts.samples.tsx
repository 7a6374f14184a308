/*
 * Shows the compact follow button put together by hand, before and after following.
 */
import { CompactFollowParts } from '@/components/button/CompactFollowParts'
import type { Samples } from '@/components/sample/Samples'
import plus from '@/resource/kit/icon/plus.png'

/**
 * `followed` has to be given to the box and to the label, as each has its own style for it.
 */
const { Box, Icon, Label } = CompactFollowParts

const samples: Samples = {
  name: 'CompactFollowParts',
  inline: true,
  states: {
    关注: (
      <Box>
        <Icon source={plus} tintColor="white" />
        <Label>关注</Label>
      </Box>
    ),
    已关注: (
      <Box followed>
        <Label followed>已关注</Label>
      </Box>
    ),
  },
}
export default samples
