/*
 * Draws a mood as a bordered box, with icon and title in one row and the words below. Without
 * style53 it draws nothing. A missing title or text is simply left out, but the icon keeps its 32
 * by 32 place even when mood has no url.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import type { MoodBlock } from '@/page/record/feed/socialBlocks'

/**
 * Title may shrink, so a long one is cut to its single line beside the icon and does not push past
 * the padding of the box. The light border is a fixed translucent black; the dark one comes from
 * the tokens.
 */
const { Box, Headline, Icon, Title, Words } = makeParts((tokens, isDark) => ({
  Box: view({
    marginTop: 6,
    marginBottom: 8,
    paddingTop: 12,
    paddingLeft: 12,
    paddingBottom: 12,
    paddingRight: 16,
    borderRadius: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: isDark ? tokens['common-border'] : 'rgba(0, 0, 0, 0.08)',
  }),
  Headline: view({ flexDirection: 'row', alignItems: 'center' }),
  Icon: image({ width: 32, height: 32 }),
  Title: part(DrefLegacyText, {
    flexShrink: 1,
    marginLeft: 8,
    marginRight: 10,
    fontSize: 16,
    lineHeight: 18,
    color: tokens['common-primary'],
  }),
  Words: part(DrefLegacyText, { marginTop: 8, fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** How somebody feels today. */
export function MoodRow({ style53 }: { style53?: MoodBlock }) {
  if (!style53) return null
  const { mood, title, text } = style53
  return (
    <Box>
      <Headline>
        <Icon source={{ uri: mood?.url }} />
        {title ? <Title text={title} numberOfLines={1} /> : null}
      </Headline>
      {text ? <Words text={text} /> : null}
    </Box>
  )
}
