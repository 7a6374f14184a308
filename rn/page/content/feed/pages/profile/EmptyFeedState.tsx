/*
 * Draws one centred line on a card in place of posts: owners read the bare sentence, visitors read
 * it with userName in front, or nothing in front when no name came.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  isMe?: boolean
  userName?: string
}

const { Block, Line } = makeParts((tokens, isDark) => ({
  Block: view({ paddingHorizontal: 12, backgroundColor: tokens['bg-card'] }),
  Line: text({
    paddingVertical: 16,
    fontSize: 14,
    textAlign: 'center',
    color: isDark ? tokens['common-tertiary'] : '#9B9B9B',
  }),
}))

/** The member has posted nothing. */
export const EmptyFeedState = ({ isMe, userName = '' }: Props) => (
  <Block>
    <Line>{`${isMe ? '' : userName}还没有发布动态`}</Line>
  </Block>
)
