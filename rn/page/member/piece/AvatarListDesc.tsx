/*
 * Draws a row of overlapping round avatars with a single line of text after it. Both props may be
 * missing, which leaves an empty row and an empty line.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'

interface Props {
  /** Their addresses. */
  avatar_list?: readonly string[]
  desc?: string
}

/**
 * Each circle after the first moves 16 to the left over the one before, so three take 48 + 32 + 32
 * = 112 design units. The avatar of 40 in a circle of 48 leaves a rim of 4 in the card's colour,
 * which parts the faces.
 */
const { Main, ImageContainer, AvatarWrap, Desc } = makeParts(tokens => ({
  Main: view({ flexDirection: 'row', alignItems: 'center' }),
  ImageContainer: view({ flexDirection: 'row', marginRight: vwv(12) }),
  AvatarWrap: view(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: vwv(48),
      height: vwv(48),
      marginLeft: -vwv(16),
      borderRadius: vwv(24),
      backgroundColor: tokens['bg-card'],
    },
    { is_first: { marginLeft: 0 } },
  ),
  Desc: text({ flexShrink: 1, maxWidth: vwv(440), fontSize: vwv(24), color: tokens['common-secondary'] }),
}))

/** Some faces in a row, and a word on them. */
export const AvatarListDesc = ({ avatar_list = [], desc = '' }: Props) => (
  <Main>
    <ImageContainer>
      {avatar_list.map((uri, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same picture
        <AvatarWrap key={`${place} ${uri}`} is_first={place === 0}>
          <Avatar uri={uri} size={vwv(40)} shape="round" />
        </AvatarWrap>
      ))}
    </ImageContainer>
    <Desc numberOfLines={1}>{desc}</Desc>
  </Main>
)
