/*
 * Draws a title with an arrow at the far end, as one touchable line. Without an item, or with an
 * empty title, it draws nothing.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  item?: { title: string }
  onPress?: () => void
}

/**
 * The title may shrink, so a long one wraps and leaves the arrow its place.
 */
const { Row, Title } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginVertical: 16 }),
  Title: text({
    flexShrink: 1,
    fontFamily: 'PingFang SC',
    fontSize: 15,
    fontWeight: 'normal',
    lineHeight: 20,
    color: tokens['common-primary'],
  }),
}))

/**
 * Stays within the row's vertical margin of 16, so two such rows in a column do not share a touch
 * area: 10 + 10 fits in the 32 between them.
 */
const reach = { top: 10, bottom: 10 }

/** A line that leads on. */
export function TitleLinkRow({ item, onPress }: Props) {
  // The hook has to run before the early return, so that each render calls the same hooks.
  const { tokens } = useTheme()
  if (!item?.title) return null
  return (
    <Row hitSlop={reach} onPress={onPress}>
      <Title>{item.title}</Title>
      <IconPicture kind="right" size={16} color={tokens['common-tertiary']} />
    </Row>
  )
}
