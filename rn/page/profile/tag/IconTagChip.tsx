/*
 * Draws a one-line tag on the blue ground of tags that stand out, with a fixed title picture
 * before the words.
 */
import { Image } from 'react-native'
import { Main, TagWrapper, Txt, useBlueGround } from '@/page/profile/tag/ProfileTagChip'
import title from '@/resource/kit/badge/title.png'

const icon = { width: 12, height: 12, marginRight: 4 }

export const IconTagChip = ({ text }: { text: string }) => (
  <TagWrapper>
    <Main bg_color={useBlueGround()}>
      <Image source={title} style={icon} />
      <Txt numberOfLines={1}>{text}</Txt>
    </Main>
  </TagWrapper>
)
