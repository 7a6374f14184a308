import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CardActionButton } from '@/page/network/card/parts/CardActionButton'
import { handleEliteAction } from '@/page/network/open/eliteOpeners'

interface Props {
  uid2?: number | string
  /** The person's place in the list. */
  rank?: number
  /** 1 while the member's own membership lasts. */
  mem_st?: number
  react_id?: string
  fr?: string
}

/** Writes to somebody at once. Whoever does not pay is offered to. */
export function FastContactButton({ uid2, rank, mem_st, react_id, fr }: Props) {
  const press = useTapOnce(() => {
    ping('elite_network.fast_contact.click', { uid2, rank })
    if (mem_st !== 1) return handleEliteAction({ react_id, fr, mem_st, is_elite_network: false })
    openNodePage('uh_chat', { u2: uid2, from: 'elite_network' }, { title: '极速联系', flag: false })
  })
  return <CardActionButton onClick={press}>极速联系</CardActionButton>
}
