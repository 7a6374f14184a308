/*
 * Draws the stack of open overlays, then the progress sign, then the toast, all read from
 * host.overlays. Each overlay gets a focus wrapper and a shade of its own, and its kind decides
 * which view is drawn. A tap on the shade cancels through the store without naming an overlay,
 * while the views are handed their own.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import type { Overlay } from '../native/Overlay'
import { DialogView } from './DialogView'
import { EditorView } from './EditorView'
import { FinderView } from './FinderView'
import { Focused } from './Focused'
import { GalleryView } from './GalleryView'
import { host } from './host'
import { ImageViewerView } from './ImageViewerView'
import { PickerView } from './PickerView'
import { ShareView } from './ShareView'
import { SheetView } from './SheetView'
import { TickListView } from './TickListView'

/** What the host draws over the pages. */
export const OverlayLayer = observer(function OverlayLayer() {
  const { shown, toast, progress } = host.overlays

  useEffect(() => {
    // No toast, no timer. Otherwise it goes after two seconds, and a new one gets its full time:
    // if a second toast replaces the first after 1500 ms, the cleanup stops the first timer and
    // the second stays until 3500 ms.
    if (!toast) return
    const timer = setTimeout(() => host.overlays.set({ toast: undefined }), 2000)
    return () => clearTimeout(timer)
  }, [toast])

  return (
    <>
      {shown.map((overlay, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are stacked, and only ever leave from their place
        <Focused key={index} className="overlay" data-kind={overlay.kind}>
          <button
            type="button"
            className="overlay-shade"
            aria-label="关闭"
            tabIndex={-1}
            onClick={() => host.overlays.cancel()}
          />
          {draw(overlay)}
        </Focused>
      ))}
      {progress && (
        <div className="overlay">
          <div className="progress" role="status">
            <span className="progress-wheel" />
            {progress.text}
          </div>
        </div>
      )}
      {toast && (
        <div className="toast" role="status">
          {toast.text}
        </div>
      )}
    </>
  )
})

/**
 * Checking kind narrows the union, so each view receives exactly its own type of overlay. A new
 * kind needs a case here, or only its shade would appear.
 */
function draw(overlay: Overlay) {
  switch (overlay.kind) {
    case 'dialog':
      return <DialogView dialog={overlay} />
    case 'sheet':
      return <SheetView sheet={overlay} />
    case 'share':
      return <ShareView panel={overlay} />
    case 'images':
      return <ImageViewerView viewer={overlay} />
    case 'picker':
      return <PickerView picker={overlay} />
    case 'finder':
      return <FinderView finder={overlay} />
    case 'editor':
      return <EditorView editor={overlay} />
    case 'gallery':
      return <GalleryView gallery={overlay} />
    case 'ticks':
      return <TickListView list={overlay} />
  }
}
