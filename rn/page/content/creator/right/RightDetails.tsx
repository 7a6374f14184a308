/*
 * Shows what a right brings and the one button that fits its state. It keeps no state of its own:
 * RightSheet passes in the loaded data and the handlers. All turns on isOpen. A closed right lists
 * its conditions and offers to open; an open one drops them, and two rights then get something of
 * their own, a list of records for the tickets and a way to use the traffic packs.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import type { CreatorRight } from '@/page/content/creator/level/CreatorRight'
import { rightIds } from '@/page/content/creator/level/rightIds'
import type { AskedRight } from '@/page/content/creator/right/askRight'
import { TicketRecords } from '@/page/content/creator/right/TicketRecords'

interface Props {
  right: CreatorRight
  data: AskedRight
  isSending: boolean
  /**
   * Reached only while the right is closed and can_open is set, since the button is disabled
   * otherwise.
   */
  onOpen: () => void
  /** Goes to where traffic packs are used. */
  onUse: () => void
}

/**
 * Words may shrink but not grow, so long texts scroll while Foot keeps its place at the bottom.
 * Tickets has a fixed height, which gives the list inside it a bounded space to scroll in.
 */
const { Words, Desc, Rule, Heading, Condition, Label, State, Foot, Tickets } = makeParts(tokens => ({
  Words: scrollView({ flexGrow: 0, flexShrink: 1, paddingTop: 16, paddingHorizontal: 16 }),
  Desc: text({ marginBottom: 8, fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
  Rule: text({ marginBottom: 4, fontSize: 14, lineHeight: 21, color: tokens['common-secondary'] }),
  Heading: text({
    marginTop: 12,
    marginBottom: 4,
    fontSize: 14,
    fontWeight: 'bold',
    lineHeight: 21,
    color: tokens['common-primary'],
  }),
  Condition: view({ flexDirection: 'row', justifyContent: 'space-between' }),
  Label: text({ flexShrink: 1, fontSize: 14, lineHeight: 24, color: tokens['common-secondary'] }),
  State: text(
    { marginLeft: 12, fontSize: 14, lineHeight: 24, color: tokens['common-tertiary'] },
    { done: { color: tokens['common-green'] } },
  ),
  Foot: view({ marginTop: 'auto', paddingVertical: 16, paddingHorizontal: 16 }),
  Tickets: view({ height: 220, marginTop: 12 }),
}))

export function RightDetails({ right, data, isSending, onOpen, onUse }: Props) {
  // Missing lists count as empty and a missing delivery_cnt as 0, so their headings disappear with
  // them. The rules and the names of conditions serve as keys and have to differ within one right.
  const { desc, rules = [], can_open, status, list = [], delivery_cnt = 0 } = data
  // One of the two is enough, as they come from different requests. With right.status unset and
  // status set, the right already shows as open and its conditions are gone.
  const isOpen = Boolean(right.status || status)
  return (
    <>
      <Words>
        {desc ? <Desc>{desc}</Desc> : null}
        {rules.map(rule => (
          <Rule key={rule}>{`· ${rule}`}</Rule>
        ))}
        {isOpen && delivery_cnt > 0 ? <Heading>{`已收到 ${delivery_cnt} 份简历`}</Heading> : null}
        {isOpen || list.length === 0 ? null : (
          <>
            <Heading>开通条件</Heading>
            {list.map(({ name, is_done }) => (
              <Condition key={name}>
                <Label>{name}</Label>
                <State done={Boolean(is_done)}>{is_done ? '已达成' : '未达成'}</State>
              </Condition>
            ))}
          </>
        )}
      </Words>
      {isOpen && right.id === rightIds.anonymousTickets ? (
        <Tickets>
          <TicketRecords />
        </Tickets>
      ) : null}
      <Foot>
        {isOpen && right.id === rightIds.trafficPacks ? (
          <Button type="button_l_block_blue_round" onClick={onUse}>
            去使用
          </Button>
        ) : (
          <Button type="button_l_block_blue_round" disabled={isOpen || !can_open} sending={isSending} onClick={onOpen}>
            {isOpen ? '已开通' : can_open ? '立即开通' : '达成条件后可以开通'}
          </Button>
        )}
      </Foot>
    </>
  )
}
