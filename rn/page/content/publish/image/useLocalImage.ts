import { type RefObject, useRef } from 'react'
import type { CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { dismiss_progress_dialog, show_progress_dialog } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { isLocalImage } from '@/page/content/publish/image/imageAddress'

interface Options {
  address: string
  /** Draws the picture, to be taken from there. */
  frame: RefObject<CaptureFrameHandle | null>
  /** The picture is here. */
  isLoaded: boolean
}

/** Makes a picture of the network a file on this phone, once. A failure is told to the member, and answers an empty path. */
export function useLocalImage({ address, frame, isLoaded }: Options) {
  const taken = useRef<Promise<string>>(undefined)

  async function take({ capture }: CaptureFrameHandle, showsProgress: boolean) {
    if (showsProgress) show_progress_dialog('正在处理图片')
    try {
      const path = await capture()
      if (path) return path
      toast('图片处理失败')
    } catch (error) {
      toast((error as Error | undefined)?.message || '图片处理失败')
    } finally {
      if (showsProgress) dismiss_progress_dialog()
    }
    taken.current = undefined
    return ''
  }

  return async function getLocalImage(showsProgress = false) {
    if (address && isLocalImage(address)) return address
    if (address && (taken.current || (isLoaded && frame.current))) {
      taken.current ??= take(frame.current as CaptureFrameHandle, showsProgress)
      return taken.current
    }
    toast(address ? '图片加载中，请稍后再试' : '图片地址为空')
    return ''
  }
}
