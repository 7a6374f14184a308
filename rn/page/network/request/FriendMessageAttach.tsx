/*
 * Draws a text bubble with a small triangle above it, and optionally an icon and a label for what
 * a tap does. The whole bubble is one touch target: the label has no handler of its own.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  text?: string
  /** Stands before the text. */
  icon?: ReactNode
  /** What a tap leads to, in a word. */
  button?: string
  /**
   * Without it the bubble is still drawn, but touches are disabled.
   */
  onPress?: () => void
}

/**
 * The triangle is a box of no size: its transparent side borders cut the bottom border into a
 * shape 10 wide and 5 high, pointing up. It shares its colour token with the bubble, so both look
 * like one piece and must change together.
 */
export const { Wrap, TriangleView, AttachRoundBgView, AttachTextImprove, BtnView, BtnText } = makeParts(tokens => ({
  Wrap: touchable({ marginTop: 8 }),
  TriangleView: view({
    width: 0,
    height: 0,
    marginLeft: 26,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderBottomWidth: 5,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: tokens['tag-gray-bg'],
  }),
  AttachRoundBgView: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  AttachTextImprove: text({ flex: 1, fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
  BtnView: view({ flexShrink: 0, marginLeft: 5 }),
  BtnText: text({ fontSize: 12, lineHeight: 16, color: tokens['common-primary'] }),
}))

/** What somebody has written, below their picture. */
export const FriendMessageAttach = ({ text, icon, button, onPress }: Props) => (
  <Wrap disabled={!onPress} pressThrottle={500} onPress={onPress}>
    <TriangleView />
    <AttachRoundBgView>
      {icon}
      <AttachTextImprove numberOfLines={3}>{text}</AttachTextImprove>
      {button ? (
        <BtnView>
          <BtnText>{button}</BtnText>
        </BtnView>
      ) : null}
    </AttachRoundBgView>
  </Wrap>
)
