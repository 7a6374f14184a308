/*
 * Lets the user pick up to `count` pictures from an album sheet. The picks stay here until the
 * bar's button hands them to `onPick`, and with none picked that button is disabled.
 */
import { useState } from 'react'
import type { Gallery } from '../native/Overlay'
import { SheetBar } from './SheetBar'

export function GalleryView({ gallery }: { gallery: Gallery }) {
  const { urls, count, onPick } = gallery
  // Kept in the order of tapping, which the marks show: tap B, then A, and B reads 1 and A reads
  // 2; take B back and A becomes 1. An unpicked one has index -1, so its mark is 0 and falls back
  // to blank.
  const [picked, setPicked] = useState<string[]>([])

  const toggle = (url: string) => {
    if (picked.includes(url)) setPicked(picked.filter(other => other !== url))
    // One picture takes the place of the other; more wait until one is taken back.
    else if (count === 1) setPicked([url])
    else if (picked.length < count) setPicked([...picked, url])
  }

  return (
    <div className="sheet sheet-tall" role="dialog" aria-label="相册">
      <SheetBar
        overlay={gallery}
        title="相册"
        confirm={picked.length > 0 ? `完成 (${picked.length}/${count})` : '完成'}
        disabled={picked.length === 0}
        onConfirm={() => onPick(picked)}
      />
      <div className="gallery">
        {urls.map((url, index) => (
          <button
            key={url}
            type="button"
            className="gallery-picture"
            aria-label={`第 ${index + 1} 张`}
            aria-pressed={picked.includes(url)}
            onClick={() => toggle(url)}
          >
            <img src={url} alt="" loading="lazy" draggable={false} />
            <span className="gallery-mark">{picked.indexOf(url) + 1 || ''}</span>
          </button>
        ))}
      </div>
    </div>
  )
}
