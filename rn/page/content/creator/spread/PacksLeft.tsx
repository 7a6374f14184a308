/*
 * Shows how many traffic packs are left or, after a failure, the error as a line that asks again
 * when pressed. Until a number is known a dash stands in its place, while a true 0 is shown as 0.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { RecordStatus } from '@/core/list/useRecord'

/**
 * The error is kept to one line and shares the line height of the count, so the box hardly moves
 * when one replaces the other.
 */
const { Box, Count, Big, Line, Retry } = makeParts(tokens => ({
  Box: view({
    marginTop: 8,
    marginHorizontal: 12,
    marginBottom: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Count: text({ fontSize: 15, lineHeight: 28, color: tokens['common-primary'] }),
  Big: text({ fontSize: 22, fontWeight: 'bold', color: tokens['common-blue'] }),
  Line: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Retry: touchable({}),
}))

/** How many traffic packs a creator has. Without an answer the posts below are shown all the same. */
export const PacksLeft = ({ packs: { data, status, errorMsg, retry } }: { packs: RecordStatus<{ left?: number }> }) => (
  <Box>
    {status === 'error' ? (
      <Retry onPress={retry}>
        <Count numberOfLines={1}>{`${errorMsg}，点击重试`}</Count>
      </Retry>
    ) : (
      <Count>
        可用流量包 <Big>{data?.left ?? '-'}</Big> 个
      </Count>
    )}
    <Line>24h内发布的内容可使用流量包增加曝光</Line>
  </Box>
)
