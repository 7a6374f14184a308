/*
 * Draws the common frame of a circle's card: a head row with a title, an optional link and an
 * optional close button, and the caller's content below it. It keeps no state of its own; the
 * caller decides through the props which controls appear and what a tap on them does.
 */
import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { cardInset } from '@/page/post/cardInset'

interface Props {
  title?: string
  /** Leads to all of what the card shows a few. */
  more?: string
  /**
   * Has an effect only together with `more`: the link is drawn when that text is not empty, so a
   * handler alone gives nothing to tap.
   */
  onMore?: () => void
  /** Takes the card away. */
  onClose?: () => void
  /**
   * Stands beside the head as a direct child of the card, so the gap of 8 also parts several
   * children from each other.
   */
  children?: ReactNode
}

const { Card, Head, Title, More, MoreText, Close } = makeParts(tokens => ({
  Card: view({ gap: 8, padding: cardInset, backgroundColor: tokens['bg-card'] }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 }),
  Title: text({ flex: 1, fontSize: 16, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
  More: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  MoreText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Close: touchable({ padding: 4 }),
}))

/** A card between the posts of a circle. */
export function CircleCardFrame({ title, more, onMore, onClose, children }: Props) {
  const { tokens } = useTheme()
  return (
    <Card>
      <Head>
        <Title numberOfLines={1}>{title}</Title>
        {more ? (
          <More accessibilityRole="link" hitSlop={10} pressThrottle={500} onPress={onMore}>
            <MoreText>{more}</MoreText>
            <IconPicture kind="right" size={10} color={tokens['common-tertiary']} />
          </More>
        ) : null}
        {onClose ? (
          <Close accessibilityLabel="关闭" hitSlop={8} pressThrottle={500} onPress={onClose}>
            <IconPicture kind="close" size={12} color={tokens['common-tertiary']} />
          </Close>
        ) : null}
      </Head>
      {children}
    </Card>
  )
}
