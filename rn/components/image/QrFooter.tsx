/*
 * Asks the host for a code of the address and draws it beside an invitation to read it. The footer
 * reports itself to the frame around as coming, from its first layout until the code's picture has
 * ended loading or the host has answered with none. A capture asked for in between therefore waits
 * for it.
 */
import { useEffect, useState } from 'react'
import { useComing } from '@/components/image/ComingPictures'
import { FramedImage } from '@/components/image/FramedImage'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { askHost } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'

interface Props {
  /** Where the code leads. */
  url: string
  size: number
}

const { Footer, Words, Invitation, Source } = makeParts(tokens => ({
  Footer: view({
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderTopColor: tokens['common-border'],
  }),
  Words: view({ flex: 1, marginRight: 12 }),
  Invitation: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Source: text({ marginTop: 4, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** The end of a picture that leads back to what it shows. Hosts that draw no codes leave it out. */
export function QrFooter({ url, size }: Props) {
  // Undefined while the host is being asked, empty when it gave no code, and otherwise the picture
  // in base64.
  const [png, setPng] = useState<string>()
  // Still coming when the code is in hand, because its picture has yet to load. An empty answer
  // turns this false, and the hook's cleanup then lets the frame go on.
  const arrived = useComing(png !== '')
  useEffect(() => {
    // Each run has its own flag, so an answer for an earlier address, or one after unmounting, is
    // dropped.
    let isCurrent = true
    askHost(KeltoNative.generateQrCode, url, '').then(code => isCurrent && setPng(code ?? ''))
    return () => {
      isCurrent = false
    }
  }, [url])

  if (!png) return null
  return (
    <Footer>
      <Words>
        <Invitation>长按识别二维码</Invitation>
        <Source>到栖栖查看全部内容</Source>
      </Words>
      <FramedImage uri={`data:image/png;base64,${png}`} onLoadEnd={arrived} style={{ width: size, height: size }} />
    </Footer>
  )
}
