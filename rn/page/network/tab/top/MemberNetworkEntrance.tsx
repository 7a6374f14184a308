/*
 * Shows one of two entrances, with target, icon and name all chosen by the variable
 * `member_network_entrance`. A value other than 'show' or 'hide', or none yet, leaves an empty
 * space of the same width.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useGetVariables } from '@/core/variables/useGetVariables'
import { handleToElite } from '@/page/network/open/eliteOpeners'
import elite from '@/resource/network/tab/elite.png'
import radar from '@/resource/network/tab/radar.png'

/**
 * Shared by the entrance and its empty room, so the bar beside it does not shift when the answer
 * comes.
 */
const width = 50

const { Room, Entrance, Sign, Name } = makeParts(tokens => ({
  Room: view({ width }),
  Entrance: touchable({ alignItems: 'center', justifyContent: 'center', width, height: 36 }),
  Sign: image({ width: 20, height: 20, tintColor: tokens['common-primary'] }),
  Name: text({ fontSize: 10, lineHeight: 13, color: tokens['common-primary'] }),
}))

/** Beside the search: the elite network, or the radar, as the server decides. Until it has, their room stays free. */
export function MemberNetworkEntrance() {
  const page = usePageContext()
  const { data } = useGetVariables({ member_network_entrance: 'hide' })
  // Created before the early return below, since hooks must run in the same order on each render.
  const openElite = useTapOnce(() => handleToElite(page.react_id, 'network_tab'))
  const open = {
    show: openElite,
    // 'hide' hides the elite network only; the radar then takes its place.
    hide: () => openSchemaThrottle(page, screenRoute('NetworkRadar', { fr: 'network_tab' })),
  }[String(data?.member_network_entrance)]
  // While there is no data the key is the string 'undefined', which matches neither entry.
  if (!open) return <Room />

  const isElite = data?.member_network_entrance === 'show'
  return (
    <Entrance hitSlop={4} onPress={open}>
      <Sign source={isElite ? elite : radar} />
      <Name>{isElite ? '优选' : '雷达'}</Name>
    </Entrance>
  )
}
