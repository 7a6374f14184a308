/*
 * Draws a padded block with an optional title and an optional subtitle, each left out when empty.
 * The block itself is drawn even with neither, so a caller that wants no gap must leave it out, as
 * `GuideHeading` does.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  title?: string
  subTitle?: string
  /** Plain ground in the place of the coloured one. */
  hideImage?: boolean
  /**
   * The three styles are handed to the parts beside their own looks, for a caller that needs other
   * sizes or spacing.
   */
  titleStyle?: StyleProp<TextStyle>
  subTitleStyle?: StyleProp<TextStyle>
  viewStyle?: StyleProp<ViewStyle>
}

const { Block, Title, SubTitle } = makeParts(tokens => ({
  Block: view(
    { paddingHorizontal: 16, paddingVertical: 20, backgroundColor: tokens['common-blue-bg'] },
    { plain: { backgroundColor: tokens['bg-card'] } },
  ),
  Title: text({ fontSize: 22, lineHeight: 30, fontWeight: 'bold', color: tokens['common-primary'] }),
  SubTitle: text({ marginTop: 6, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** Says at the top of a guided form what it is for. */
export const HeadImage = ({ title, subTitle, hideImage, titleStyle, subTitleStyle, viewStyle }: Props) => (
  <Block plain={hideImage} style={viewStyle}>
    {title ? <Title style={titleStyle}>{title}</Title> : null}
    {subTitle ? <SubTitle style={subTitleStyle}>{subTitle}</SubTitle> : null}
  </Block>
)
