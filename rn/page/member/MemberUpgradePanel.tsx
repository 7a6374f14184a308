import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text as textPart, view } from '@/components/parts/Part'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { ping } from '@/core/tracking/ping'

interface Props {
  /** The server's words. */
  text?: string
  /** Where the member stands with the offer, for records. */
  status?: number | string
  /** Nothing can be bought now. */
  disabled?: boolean
  /** The member's kind, for records. */
  id?: number
}

const { Panel, Words } = makeParts(tokens => ({
  Panel: view({ alignItems: 'center', gap: 12, padding: 24 }),
  Words: textPart({ fontSize: 14, lineHeight: 20, textAlign: 'center', color: tokens['common-secondary'] }),
}))

/** Below a list that ends early: a higher membership shows the rest. */
export function MemberUpgradePanel({ text = '升级会员，查看更多人才', status, disabled, id }: Props) {
  const open = () => {
    ping('member_upgrade_panel_click', { status, mem_id: id })
    openNodePage('uh_memlist', { tpl: 'show', fr: 'talent_upgrade_panel' }, { title: '会员中心' })
  }
  return (
    <Panel>
      <Words>{text}</Words>
      <Button type="button_m_fixed_blue_round" disabled={disabled} pressThrottle={500} onClick={open}>
        升级会员
      </Button>
    </Panel>
  )
}
