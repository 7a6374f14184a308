/*
 * Draws the scrolling part of the import page: a heading, a card on how to copy a link and a card
 * with the field to paste it in. It keeps no state: the text comes in as a prop, and each edit
 * goes out through `onChangeText` and returns as the next `text`. Taps on what can be pressed work
 * while the keyboard is up, as the scroll view leaves them to its children.
 */
import { Image, TextInput } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { KeyboardSpacer } from '@/components/layout/KeyboardSpacer'
import { makeParts } from '@/components/parts/makeParts'
import { part, scrollView, text as textPart, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import header from '@/resource/recruit/position/importHeader.png'

interface Props {
  /**
   * The field shows exactly this, so a parent that does not store what `onChangeText` reports
   * would undo the typing.
   */
  text: string
  /** A fuller guide. */
  onPressViewDetails: () => void
  /**
   * Gets the whole text after each edit, as it stands, with line breaks and any words around the
   * link.
   */
  onChangeText: (text: string) => void
}

/**
 * `More` reaches 6 down into the padding of its box and has 6 of padding itself, so the area to
 * tap grows while the words stay in place. `Input` has a fixed height: 132 less 12 of padding
 * above and below leaves 108, room for four full lines of 22. Its text is set to the top, as
 * Android would otherwise centre it.
 */
const { Scroll, Head, Lines, Title, Benefit, Box, Heading, HeadingText, Words, Rule, More, MoreText, Input } =
  makeParts(tokens => ({
    Scroll: scrollView({ flex: 1 }),
    Head: view({ flexDirection: 'row', alignItems: 'center', paddingLeft: 12 }),
    Lines: view({ flex: 1, gap: 6 }),
    Title: textPart({ fontSize: 24, fontWeight: '600', lineHeight: 34, color: tokens['common-primary'] }),
    Benefit: textPart({ fontSize: 14, lineHeight: 20, color: tokens['common-blue'] }),
    Box: view({ marginBottom: 12, padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
    Heading: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
    HeadingText: textPart({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
    Words: textPart({ marginTop: 8, fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
    Rule: view({ height: 0.5, marginTop: 14, backgroundColor: tokens['common-border'] }),
    More: touchable({ alignItems: 'center', marginBottom: -6, paddingTop: 12, paddingBottom: 6 }),
    MoreText: textPart({ fontSize: 14, lineHeight: 20, color: tokens['common-blue'] }),
    Input: part(TextInput, {
      height: 132,
      marginTop: 12,
      padding: 12,
      borderRadius: 8,
      fontSize: 15,
      lineHeight: 22,
      textAlignVertical: 'top',
      color: tokens['common-primary'],
      backgroundColor: tokens['tag-gray-bg'],
    }),
  }))

/** How a link is copied, and where it is pasted. */
export function ImportPositionContent({ text, onPressViewDetails, onChangeText }: Props) {
  // The colour of an icon and of a placeholder are props and not styles, so they need the tokens
  // here besides those that `makeParts` hands out. Capitals and corrections are turned off on the
  // field, since either could alter a link typed by hand.
  const { tokens } = useTheme()
  return (
    <Scroll keyboardShouldPersistTaps="handled" contentContainerStyle={inset}>
      <Head>
        <Lines>
          <Title accessibilityRole="header">职位自动导入</Title>
          <Benefit>企业会员内测权益</Benefit>
        </Lines>
        <Image source={header} style={{ width: 150, height: 120 }} />
      </Head>
      <Box>
        <Heading>
          <IconPicture kind="link" size={18} color={tokens['common-blue']} />
          <HeadingText accessibilityRole="header">如何复制链接</HeadingText>
        </Heading>
        <Words>打开招聘(猎聘)平台,复制在招职位的链接,粘贴至栖栖,快速发布职位</Words>
        <Rule />
        <More accessibilityRole="button" onPress={onPressViewDetails}>
          <MoreText>查看详情</MoreText>
        </More>
      </Box>
      <Box>
        <HeadingText accessibilityRole="header">粘贴职位链接</HeadingText>
        <Input
          accessibilityLabel="粘贴职位链接"
          multiline
          autoCapitalize="none"
          autoCorrect={false}
          value={text}
          onChangeText={onChangeText}
          placeholder="粘贴或者输入一个职位链接，一次只支持一个职位"
          placeholderTextColor={tokens['common-tertiary']}
        />
      </Box>
      <KeyboardSpacer />
    </Scroll>
  )
}

/**
 * Goes on the content and not on the scroll view, so the space at the bottom scrolls along with
 * the cards.
 */
const inset = { paddingHorizontal: 12, paddingBottom: 24 }
