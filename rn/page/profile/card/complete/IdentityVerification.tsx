/*
 * Draws a line of text with an arrow that opens the address handed in by the caller. It pings when
 * it appears and again when it is pressed. It does not check the address: `BusinessCard_index`
 * leaves the whole row out when the route has none.
 */
import { useEffect } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { openSchema } from '@/core/navigation/openSchema'
import { getResourceUri } from '@/core/share/getResourceUri'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import right from '@/resource/kit/icon/right.png'

interface Props {
  react_id: string
  /** Where the member proves who he is. */
  auth_detail_url: string
}

const { Row, Label, Arrow } = makeParts((tokens, isDark) => {
  // Picked once for the label and the arrow, so that both keep the same colour in the light and
  // the dark theme.
  const color = isDark ? tokens['common-link'] : '#1963FF'
  return {
    Row: touchable({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 12 }),
    Label: text({ flexShrink: 0, fontSize: 14, color }),
    Arrow: netImage({ ...square(12), marginLeft: 4, tintColor: color }),
  }
})

const arrow = { uri: getResourceUri({ url: right }) }

export function IdentityVerification({ react_id, auth_detail_url }: Props) {
  // The empty list ties the ping to the first appearance; without it each render would count as
  // another showing.
  useEffect(() => ping('edit_business_card.identity.ver.show'), [])
  const open = useTapOnce(() => {
    ping('edit_business_card.identity.ver.click')
    openSchema(react_id, auth_detail_url)
  })
  return (
    <Row activeOpacity={0.6} onPress={open}>
      <Label>完成身份认证，解锁特权</Label>
      <Arrow source={arrow} />
    </Row>
  )
}
