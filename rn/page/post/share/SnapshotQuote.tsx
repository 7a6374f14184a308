/*
 * Draws a box with a small picture and a title of up to two lines, and nothing at all when both
 * are missing or empty.
 */
import { FramedImage } from '@/components/image/FramedImage'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'

/**
 * An empty string counts as missing. With an icon alone, the empty title still takes the rest of
 * the row.
 */
export interface Quoted {
  title?: string
  icon?: string
}

/**
 * onGrey swaps the page colour of the box for the card colour.
 */
const { Box, Picture, Title } = makeParts(tokens => ({
  Box: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: 12,
      padding: 8,
      borderRadius: 8,
      backgroundColor: tokens['bg-page'],
    },
    { onGrey: { backgroundColor: tokens['bg-card'] } },
  ),
  Picture: part(FramedImage, { width: 36, height: 36, marginRight: 10, borderRadius: 4 }),
  Title: text({ flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/** What a post quotes, in a shared picture. */
export const SnapshotQuote = ({ title, icon, onGrey }: Quoted & { onGrey?: boolean }) =>
  title || icon ? (
    <Box onGrey={onGrey}>
      {icon ? <Picture uri={icon} /> : null}
      <Title numberOfLines={2}>{title}</Title>
    </Box>
  ) : null
