/*
 * Draws the button that floats near the bottom of a topic's page, in a plain look or as a red one
 * with a packet. renderPublishIcon is a plain function that decides whether there is a button at
 * all; the hooks sit in PublishIcon, so callers may call it under a condition. Only enable_publish
 * 0 hides it, so a header that hasn't arrived doesn't.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { getSafeBottomMargin } from '@/core/device/screen'
import type { Theme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import redPacket from '@/resource/topic/money.png'

interface Entry {
  /** 0: nobody writes into the topic any more. */
  enable_publish?: number
  publishGossip: () => void
}

/**
 * Container spans the full width, and box-none lets touches beside the button reach the list
 * beneath. hasPacket also removes the border that the dark look adds.
 */
const { Container, Floating, Packet, Label } = makeParts((tokens, isDark) => ({
  Container: view({
    position: 'absolute',
    right: 0,
    bottom: getSafeBottomMargin() + 24,
    left: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  }),
  Floating: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      height: 44,
      paddingHorizontal: 24,
      borderRadius: 22,
      backgroundColor: isDark ? tokens['bg-card'] : 'white',
      boxShadow: '0 2px 16px rgba(0, 0, 0, 0.12)',
      // There its shadow does not show, and it would run into the cards.
      ...(isDark && { borderWidth: 1, borderColor: tokens['common-border'] }),
    },
    { hasPacket: { borderWidth: 0, backgroundColor: tokens['common-red'] } },
  ),
  Packet: image({ width: 20, height: 20 }),
  Label: text(
    { fontSize: 15, fontWeight: '500', color: isDark ? tokens['common-blue'] : tokens['common-primary'] },
    // The blue of the dark could not be read on the red.
    { hasPacket: { color: 'white' } },
  ),
}))

/** The button that floats over a topic's page and publishes into it. */
export const renderPublishIcon = (entry: Entry, show = true, show_red_packet = false, theme?: Theme) =>
  show && entry.enable_publish !== 0 ? (
    <PublishIcon publishGossip={entry.publishGossip} hasPacket={show_red_packet} theme={theme} />
  ) : null

interface Props extends Pick<Entry, 'publishGossip'> {
  hasPacket: boolean
  theme?: Theme
}

function PublishIcon({ publishGossip, hasPacket, theme }: Props) {
  // Read even when a theme is passed in, because a hook can't be called conditionally. A passed
  // theme wins, and the context below hands it to what is drawn inside.
  const pageTheme = useTheme()
  const { tokens, isDark } = theme ?? pageTheme
  return (
    <ThemeContext value={theme ?? pageTheme}>
      <Container>
        <Floating hasPacket={hasPacket} activeOpacity={0.8} onPress={publishGossip}>
          {hasPacket ? (
            <Packet source={redPacket} />
          ) : (
            <IconPicture kind="comment" size={12} color={tokens[isDark ? 'common-blue' : 'common-primary']} />
          )}
          <Label hasPacket={hasPacket}>{hasPacket ? '参与话题赢红包' : '我也来说说'}</Label>
        </Floating>
      </Container>
    </ThemeContext>
  )
}
