/*
 * Draws a pressable row with a text, optional content and an arrow at the end. It knows nothing of
 * where it leads: the caller gives the press handler, and may put something such as a badge
 * between the text and the arrow.
 */
import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  words: string
  /** Before the arrow. */
  children?: ReactNode
  onPress: () => void
}

/**
 * The words take all the width left over, which pushes the children and the arrow to the right
 * edge. A long text is cut to one line, so the fixed height holds.
 */
const { Row, Words } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Words: text({ flex: 1, fontSize: 14, fontWeight: '500', color: tokens['common-primary'] }),
}))

/** A line that leads on, above the people of a tag. */
export function TagEntryRow({ words, children, onPress }: Props) {
  const { tokens } = useTheme()
  return (
    <Row activeOpacity={0.7} onPress={onPress}>
      <Words numberOfLines={1}>{words}</Words>
      {children}
      <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
    </Row>
  )
}
