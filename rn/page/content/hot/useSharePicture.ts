import { type Ref, useEffect, useState } from 'react'
import type { CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { askHost } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { loading } from '@/core/message/progress'
import type { HotRankStore } from '@/page/content/hot/HotRankStore'
import { hotLinkOf } from '@/page/content/hot/hotLinkOf'

interface AskedPicture {
  /** Of the frame that holds the picture. */
  frame: Ref<CaptureFrameHandle>
  /** A code that leads to the tab. */
  codeUrl: string
}

const codeOf = async (link: string) => {
  const png = await askHost(KeltoNative.generateQrCode, link, '')
  return png ? `data:image/png;base64,${png}` : ''
}

/**
 * For an observer that draws a tab of this kind: what its picture needs while that is asked for, and nothing else. The
 * picture goes where the member wanted it as soon as it is drawn.
 */
export function useSharePicture(store: HotRankStore, tabName: string) {
  const channel = store.curTab?.tab_name === tabName ? store.shareToChannel : 0
  const [picture, setPicture] = useState<AskedPicture>()

  useEffect(() => {
    if (!channel || store.shareToChannel !== channel) return
    let leave = () => {}
    const left = new Promise<undefined>(resolve => {
      leave = () => resolve(undefined)
    })
    let isOpen = true
    const take = async () => {
      const codeUrl = await codeOf(hotLinkOf(tabName))
      const frame = await new Promise<CaptureFrameHandle>(drawn => {
        if (isOpen) setPicture({ codeUrl, frame: handle => void (handle && drawn(handle)) })
      })
      return frame.capture(1)
    }
    const share = async () => {
      const image = await loading('正在生成图片', Promise.race([take(), left])).catch(() => '')
      if (!isOpen) return
      if (image) store.shareIamge(image, channel)
      store.shareAsImage(0)
    }
    share()
    return () => {
      isOpen = false
      leave()
      setPicture(undefined)
      // Else the tab that is open by now would take it for its own.
      if (store.shareToChannel === channel) store.shareAsImage(0)
    }
  }, [store, tabName, channel])

  return picture
}
