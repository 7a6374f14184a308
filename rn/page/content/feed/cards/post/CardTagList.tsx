/*
 * Draws the tags of a post as a row that wraps onto further lines. A tag whose style is 'style1'
 * gets isGold on both its frame and its text, and any other value keeps the grey look, which
 * depends on the dark theme.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  /**
   * A post may come without tags, but this list does not accept that, so the caller has to check
   * first.
   */
  tags: NonNullable<PostBlock['tags']>
  style?: StyleProp<ViewStyle>
}

/**
 * Shared by the border and the text variant, so that the two cannot drift apart.
 */
const gold = '#CCA970'

export const { Container, TagView, TagText } = makeParts((tokens, isDark) => ({
  Container: view({ flexDirection: 'row', flexWrap: 'wrap' }),
  TagView: view(
    {
      flexDirection: 'row',
      height: vwv(32),
      marginRight: vwv(10),
      marginBottom: vwv(10),
      paddingHorizontal: vwv(4),
      borderWidth: vwv(1),
      borderColor: isDark ? tokens['common-disabled'] : 'rgba(175, 177, 188, 0.5)',
      borderRadius: vwv(6),
    },
    { isGold: { borderColor: gold } },
  ),
  TagText: text(
    {
      height: vwv(28),
      fontFamily: 'PingFangSC-Regular',
      fontSize: vwv(20),
      lineHeight: vwv(28),
      color: isDark ? tokens['common-tertiary'] : '#AFB1BC',
    },
    { isGold: { color: gold } },
  ),
}))

/** Small tags in thin frames. */
export const CardTagList = ({ tags, style: placed }: Props) => (
  <Container style={placed}>
    {tags.map(({ content, style }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two may read the same
      <TagView key={`${content}_${index}`} isGold={style === 'style1'}>
        <TagText isGold={style === 'style1'}>{content}</TagText>
      </TagView>
    ))}
  </Container>
)
