import { EntryArrow } from '@/components/layout/EntryArrow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

interface Props {
  children: string
  onPress: () => void
}

const { Link, Label } = makeParts(tokens => ({
  Link: touchable({ flexDirection: 'row', alignItems: 'center' }),
  Label: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

const reach = { top: 12, bottom: 12, left: 12, right: 12 }

/** At the end of a title's line: leads to the page with all of it. */
export const LinkLabel = ({ children, onPress }: Props) => (
  <Link activeOpacity={0.8} hitSlop={reach} pressThrottle={800} onPress={onPress}>
    <Label>{children}</Label>
    <EntryArrow />
  </Link>
)
