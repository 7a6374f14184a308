import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { HealineSelfAddEntry } from '@/page/profile/header/HealineSelfAddEntry'

interface Props {
  headline?: string
  /** Invites to write one, where there is none. */
  invites?: boolean
  onPress?: (options: { showAddModal: boolean }) => void
}

const { Block, Words } = makeParts(tokens => ({
  Block: touchable({ marginTop: 10 }),
  Words: text({ fontSize: 14, lineHeight: 21, color: tokens['common-secondary'] }),
}))

/** What the member has written of himself: its beginning, which leads to all of it. */
export const Headline = ({ headline, invites, onPress }: Props) =>
  headline?.trim() ? (
    <Block
      activeOpacity={0.6}
      pressThrottle={500}
      disabled={!onPress}
      onPress={() => onPress?.({ showAddModal: false })}
    >
      <Words numberOfLines={2}>{headline}</Words>
    </Block>
  ) : onPress ? (
    <HealineSelfAddEntry isMe={invites} onPress={onPress} />
  ) : null
