/*
 * Draws a grey pill with one line of text, led by an emoji picture when a code is given.
 */
import { EmojiImage } from '@/components/image/EmojiImage'
import { Main, TagWrapper, Txt } from '@/page/profile/tag/ProfileTagChip'

interface Props {
  text: string
  emoji?: string
}

export const EmojiTagChip = ({ text, emoji = '' }: Props) => (
  <TagWrapper>
    <Main>
      {emoji ? <EmojiImage code={emoji} /> : null}
      <Txt numberOfLines={1}>{text}</Txt>
    </Main>
  </TagWrapper>
)
