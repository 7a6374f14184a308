/*
 * Draws a sheet with a code that the host makes from the invitation's address. The hook asks the
 * host whenever the address changes and holds the picture together with the address it belongs to.
 * The modal reads three cases from its result: undefined shows the spinner, an empty text leaves
 * the code out, anything else is drawn as a PNG.
 */
import { useEffect, useState } from 'react'
import { Image, Modal } from 'react-native'
import { CloseMark } from '@/components/overlay/CloseMark'
import { PageSpin } from '@/components/page/PageSpin'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { askHost } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'

interface Props {
  visible: boolean
  onClose: () => void
  /** The invitation, which the code leads to. */
  shareUrl?: string
}

const { Frame, Mask, Card, Code, Words } = makeParts(tokens => ({
  Frame: view({ flex: 1, alignItems: 'center', justifyContent: 'center' }),
  Mask: touchable({ position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.6)' }),
  Card: view({
    alignItems: 'center',
    gap: 16,
    width: 280,
    paddingTop: 48,
    paddingBottom: 24,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  }),
  // Phones read a code on white ground alone.
  Code: view({ width: 204, height: 204, padding: 12, borderRadius: 8, backgroundColor: '#FFFFFF' }),
  Words: text({ fontSize: 15, fontWeight: '500', lineHeight: 21, color: tokens['common-primary'] }),
}))

const whole = { width: '100%', height: '100%' } as const

/** The host's code for an address: nothing while it is drawn, an empty text from a host that draws none. */
function useQrCode(url = '') {
  // The address is kept beside the picture so that a code can be matched with the address of the
  // current render.
  const [code, setCode] = useState<{ url: string; png: string }>()
  useEffect(() => {
    // Without an address the host is not asked, and the spinner stays for as long as the modal is
    // open.
    if (!url) return
    let isLatest = true
    // Answers may come out of order: if the address goes from b to c and b answers last, the
    // cleanup has already set b's flag to false and its picture is dropped. A missing answer
    // becomes the empty text, which ends the spinner.
    askHost(KeltoNative.generateQrCode, url, '').then(png => isLatest && setCode({ url, png: png ?? '' }))
    return () => {
      isLatest = false
    }
  }, [url])
  // On the render just after a change the state still holds the former picture; comparing
  // addresses hides it before the effect has run.
  return code?.url === url ? code.png : undefined
}

/** Friends who stand beside the member scan the invitation. */
export function FaceToFaceQrModal({ visible, onClose, shareUrl }: Props) {
  // Asked for even while the modal is hidden, so the code may be ready when it opens.
  const png = useQrCode(shareUrl)
  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={onClose}>
      <Frame>
        <Mask accessibilityLabel="关闭弹窗" activeOpacity={1} onPress={onClose} />
        <Card>
          <CloseMark onPress={onClose} />
          {png === '' ? null : (
            <Code>
              {png ? (
                <Image accessibilityLabel="二维码" source={{ uri: `data:image/png;base64,${png}` }} style={whole} />
              ) : (
                <PageSpin />
              )}
            </Code>
          )}
          <Words>面对面扫码邀请</Words>
        </Card>
      </Frame>
    </Modal>
  )
}
