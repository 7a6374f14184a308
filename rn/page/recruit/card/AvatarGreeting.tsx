/*
 * Draws a small round picture with a greeting in a bubble beside it. Without a greeting, or with
 * an empty one, nothing is drawn, not even the picture.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /** A picture's address. */
  avatar?: string
  greeting?: string
}

const { Row, Bubble, Words } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 }),
  Bubble: view({
    flexShrink: 1,
    justifyContent: 'center',
    minWidth: 184,
    height: 38,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Words: text({ fontSize: 16, color: tokens['common-primary'] }),
}))

/** What somebody says first. */
export const AvatarGreeting = ({ avatar, greeting }: Props) =>
  greeting ? (
    <Row>
      <Avatar uri={avatar} shape="round" style={small} />
      <Bubble>
        <Words numberOfLines={1}>{greeting}</Words>
      </Bubble>
    </Row>
  ) : null

/**
 * May stand below the component, as it is read when that renders, after the module has run.
 */
const small = { width: 34, height: 34 }
