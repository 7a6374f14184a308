/*
 * Shows the capture frame with a code, without one, and hidden. A button asks the frame through
 * its ref for a picture; the path that comes back is kept in state and drawn below, so that the
 * result can be compared with what stands on the screen.
 */
import { type ComponentProps, useRef, useState } from 'react'
import { Button } from '@/components/button/Button'
import { CaptureFrame, type CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { FramedImage } from '@/components/image/FramedImage'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { faces } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'

const { Content, Words, Taken } = makeParts(tokens => ({
  Content: view({ padding: 20 }),
  Words: text({ marginTop: 12, fontSize: 16, lineHeight: 24, color: tokens['common-primary'] }),
  Taken: image({ width: '100%', aspectRatio: 1.2, marginTop: 12, backgroundColor: tokens['bg-page'] }),
}))

/** Takes the frame's picture, and shows it below. */
function Taking(props: ComponentProps<typeof CaptureFrame>) {
  const frame = useRef<CaptureFrameHandle>(null)
  const [file, setFile] = useState('')
  // A frame that is not there and a capture that failed both end as an empty string, which also
  // takes an earlier picture away.
  const take = async () => setFile((await frame.current?.capture()) ?? '')
  return (
    <>
      <CaptureFrame {...props} ref={frame}>
        <Content>
          <FramedImage uri={faces[0]} style={{ width: 48, height: 48, borderRadius: 24 }} />
          <Words>写简历时，先写做成了什么，再写怎么做的。📝</Words>
        </Content>
      </CaptureFrame>
      <Button type="button_s_exact_gray_round" onClick={take}>
        生成图片
      </Button>
      {file ? <Taken source={{ uri: file }} resizeMode="contain" /> : null}
    </>
  )
}

/**
 * The hidden state passes an empty share_url, which still asks for a code: only an undefined one,
 * as in the second state, leaves the footer out.
 */
export default {
  name: 'CaptureFrame',
  alsoCalled: ['ScreenShot', 'QrFooter', 'FramedImage'],
  states: {
    二维码: <Taking share_url="https://web.kelto.example/n/content/feed-detail?id=51301" qr_size={55} />,
    没有二维码: <Taking />,
    看不见: <Taking hidden share_url="" />,
  },
} satisfies Samples
