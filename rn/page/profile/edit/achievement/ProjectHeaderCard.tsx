/*
 * Draws a heading and an optional second line over a background picture, each cut after two lines.
 * The texts and the padding can be set by the caller, and the picture can be left out.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import projectGround from '@/resource/profile/achievement/projectGround.png'

interface Props {
  /**
   * The default heading stands in for undefined only; an empty string is kept and gives an empty
   * heading.
   */
  title?: string
  subTitle?: string
  /** Of the block with the words. */
  style?: StyleProp<ViewStyle>
  /**
   * Leaves the card with its plain background colour.
   */
  noBgImage?: boolean
}

/**
 * Ground is positioned absolutely and takes no room, so Block alone gives the card its height and
 * the picture is cropped to fit. Ground has to come before Block in the card, or it would be
 * painted over the words.
 */
const { Card, Ground, Block, Title, SubTitle } = makeParts((tokens, isDark) => ({
  Card: view({ overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  Ground: image({ position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' }),
  Block: view({ paddingVertical: 24, paddingHorizontal: 16 }),
  Title: text({ fontSize: 22, lineHeight: 30, fontWeight: 'bold', color: tokens['common-primary'] }),
  SubTitle: text({
    marginTop: 6,
    fontSize: 15,
    lineHeight: 22,
    fontWeight: '300',
    color: isDark ? tokens['common-secondary'] : '#383A4C',
  }),
}))

/** Says at the top of an editor what it is for. */
export const ProjectHeaderCard = ({ title = '最近，我又做了新的项目', subTitle, style, noBgImage }: Props) => (
  <Card>
    {noBgImage ? null : <Ground source={projectGround} resizeMode="cover" />}
    <Block style={style}>
      <Title numberOfLines={2}>{title}</Title>
      {subTitle ? <SubTitle numberOfLines={2}>{subTitle}</SubTitle> : null}
    </Block>
  </Card>
)
