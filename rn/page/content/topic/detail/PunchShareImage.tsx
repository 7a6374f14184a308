/*
 * Makes a picture of the member's punch count and offers it in a share panel. The parent starts
 * this by `captureImage` on the ref. The call puts a resolver into the state, which mounts a
 * hidden poster; the poster's frame hands itself to the resolver, is captured and is unmounted
 * again. The path of the picture then opens the panel, and closing the panel clears it. A failure
 * rejects the promise, so the caller has to deal with it.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { CaptureFrame, type CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ImageSharePanel } from '@/page/content/publish/image/ImageSharePanel'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'

export interface PunchShareHandle {
  /** Takes the picture, and offers the channels into which it can go. */
  captureImage: () => Promise<void>
}

interface Props {
  ref?: Ref<PunchShareHandle>
  topic: GlobalTopicHeaderData
}

const { Poster, Words, Days, Unit, Name, Desc } = makeParts(tokens => ({
  Poster: view({ padding: 24, backgroundColor: tokens['common-blue-bg'] }),
  Words: text({ fontSize: 15, color: tokens['common-secondary'] }),
  Days: text({ marginVertical: 8, fontSize: 56, fontWeight: 'bold', lineHeight: 64, color: tokens['common-blue'] }),
  Unit: text({ fontSize: 18, fontWeight: 'bold', color: tokens['common-blue'] }),
  Name: text({ marginTop: 16, fontSize: 18, fontWeight: 'bold', lineHeight: 26, color: tokens['common-primary'] }),
  Desc: text({ marginTop: 6, fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
}))

type Take = (frame: CaptureFrameHandle) => void

/** The member's punch card as a picture. It names nobody: what was written may be anonymous. */
export function PunchShareImage({ ref, topic }: Props) {
  // Drawn only while the picture is taken.
  const [take, setTake] = useState<Take>()
  const [picture, setPicture] = useState('')
  useImperativeHandle(ref, () => ({
    async captureImage() {
      // React calls a function given to a setter to get the next state, so `resolve` is wrapped in
      // another one to be stored and not run. The promise waits until the frame is mounted.
      // Drawing again may call the inline ref once more, which does no harm, as a promise settles
      // only once.
      const frame = await new Promise<CaptureFrameHandle>(resolve => setTake(() => resolve))
      // `finally` takes the poster away after a failed capture too; otherwise it would stay
      // mounted.
      const path = await frame.capture().finally(() => setTake(undefined))
      // A capture can end without an error and still give no path. Throwing tells the caller, and
      // keeps the panel closed.
      if (!path) throw new Error('The punch card was not taken')
      setPicture(path)
    },
  }))

  // A day that is listed twice counts once, as on the card. Without punch info the Set is built
  // from undefined, which makes it empty, and the poster says 0.
  const { topic_name, topic_desc, user_punch_card_info } = topic
  return (
    <>
      {take ? (
        <CaptureFrame ref={frame => void (frame && take(frame))} hidden share_url="">
          <Poster>
            <Words>我在这个话题下已经打卡</Words>
            <Days>
              {new Set(user_punch_card_info?.punch_card_dates).size}
              <Unit> 天</Unit>
            </Days>
            <Name>{`# ${topic_name ?? ''}`}</Name>
            <Desc>{topic_desc}</Desc>
          </Poster>
        </CaptureFrame>
      ) : null}
      {picture ? <ImageSharePanel uri={picture} fr="topic_punch_card" onClose={() => setPicture('')} /> : null}
    </>
  )
}
