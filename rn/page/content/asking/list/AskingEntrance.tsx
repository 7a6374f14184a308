/*
 * Draws the card above the questions from fields that the server may leave out. Icon, description
 * and button words each disappear when they are missing or empty, and a press opens the target
 * through the throttled opener, which needs the page context.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { ChannelEntrance } from '@/page/content/asking/list/AskingChannelStore'

interface Props {
  entrance: ChannelEntrance
  /** Something new waits behind it. */
  tab_dot?: boolean
}

/**
 * Lines takes the width that the icon, the button words and the dot leave over; with one line
 * each, a long title is cut instead of making the card taller.
 */
const { Card, Lines, Title, Desc, Way } = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Desc: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Way: text({ fontSize: 14, fontWeight: '500', color: tokens['common-link'] }),
}))

/** Leads to what the channel is for. */
export function AskingEntrance({ entrance: { icon, title, desc, btn_text, target }, tab_dot }: Props) {
  const context = usePageContext()
  // Without a target the card is disabled, so a press has nowhere to lead.
  return (
    <Card disabled={!target} onPress={() => openSchemaThrottle(context, target)}>
      {icon ? <Avatar uri={icon} size="l" shape="square" /> : null}
      <Lines>
        <Title numberOfLines={1}>{title}</Title>
        {desc ? <Desc numberOfLines={1}>{desc}</Desc> : null}
      </Lines>
      {btn_text ? <Way>{btn_text}</Way> : null}
      {tab_dot ? <CountBadge dot /> : null}
    </Card>
  )
}
