/*
 * Draws a tappable row with a title, an optional dot for something new, an optional value and an
 * arrow. It keeps no state: the caller passes the value and decides where a tap leads.
 */
import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  title: string
  value?: ReactNode
  isNew?: boolean
  onPress: () => void
}

/**
 * Value is rendered even when there is nothing to show, because its flex of 1 fills the space that
 * pushes the arrow to the right edge.
 */
const { Row, Title, Value } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', minHeight: 54, paddingHorizontal: 16 }),
  Title: text({ marginRight: 6, fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
  Value: text({
    flex: 1,
    marginHorizontal: 4,
    textAlign: 'right',
    fontSize: 14,
    color: tokens['common-secondary'],
  }),
}))

/** A setting with a page of its own. */
export const LinkRow = ({ title, value, isNew = false, onPress }: Props) => (
  <Row activeOpacity={0.6} onPress={onPress}>
    <Title>{title}</Title>
    <CountBadge dot show={isNew} />
    <Value numberOfLines={1}>{value}</Value>
    <IconPicture kind="right" size={12} color={useTheme().tokens['common-tertiary']} />
  </Row>
)
