interface Natural {
  width?: number
  height?: number
}

const widest = 750

/** How large a picture is taken. Some hosts do not tell its own size. */
export function previewSizeOf({ width, height }: Natural = {}) {
  const naturalWidth = width || 375
  const shown = Math.min(naturalWidth, widest)
  return { width: shown, height: (shown * (height || 667)) / naturalWidth }
}
