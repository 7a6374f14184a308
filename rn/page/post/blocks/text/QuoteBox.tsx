import type { ReactNode } from 'react'
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, part, text, view } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'

export interface QuoteBoxProps {
  picture: ImageSourcePropType
  title?: string
  subtitle?: string
  /** Stands at the end of the title; beside a button, where there is little room, below a long one. */
  mark?: ReactNode
  /** A button of its own, at the end. */
  action?: ReactNode
  /** The title comes first, in bold, and the picture at the end. */
  isTitled?: boolean
  /** A stronger ground, for cards without one of their own. */
  dark?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const { Box, Picture, Lines, Head, Title, Subtitle } = makeParts(tokens => ({
  Box: part(
    TapBox,
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      marginTop: 12,
      padding: 8,
      borderRadius: 8,
      backgroundColor: tokens['tag-gray-bg'],
    },
    {
      isTitled: { flexDirection: 'row-reverse', padding: 12 },
      dark: { backgroundColor: tokens['common-border'] },
    },
  ),
  Picture: netImage({ width: 36, height: 36, borderRadius: 4 }, { isTitled: { width: 48, height: 48 } }),
  Lines: view({ flex: 1, gap: 2 }),
  Head: view(
    { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
    { narrow: { flexWrap: 'wrap' } },
  ),
  Title: text(
    { flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    { isTitled: { fontSize: 15, lineHeight: 21, fontWeight: 'bold' } },
  ),
  Subtitle: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** How a quoted content stands in a card. */
export const QuoteBox = ({ picture, title, subtitle, mark, action, isTitled, dark, onPress, style }: QuoteBoxProps) => (
  <Box
    isTitled={isTitled}
    dark={dark}
    activeOpacity={0.8}
    accessibilityRole={action ? 'none' : 'link'}
    onPress={onPress}
    style={style}
  >
    <Picture isTitled={isTitled} source={picture} />
    <Lines>
      <Head narrow={Boolean(action)}>
        <Title isTitled={isTitled} numberOfLines={subtitle && !action ? 1 : 2}>
          {title}
        </Title>
        {mark}
      </Head>
      {subtitle ? <Subtitle numberOfLines={1}>{subtitle}</Subtitle> : null}
    </Lines>
    {action}
  </Box>
)
