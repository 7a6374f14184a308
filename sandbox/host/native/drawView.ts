/** Twice as fine as the phone's points. */
const scale = 2

/** A part of the page as a JPEG picture: what a device reads from its screen is drawn anew, element by element. */
export async function drawView(view: HTMLElement, quality: number) {
  const { left, top, width, height } = view.getBoundingClientRect()
  const canvas = Object.assign(document.createElement('canvas'), { width: width * scale, height: height * scale })
  const context = canvas.getContext('2d')
  // The page of the unit tests draws nothing, and gives an empty picture.
  if (context) {
    context.scale(scale, scale)
    context.translate(-left, -top)
    await drawElement(context, view)
  }
  return canvas.toDataURL('image/jpeg', quality)
}

async function drawElement(context: CanvasRenderingContext2D, element: Element) {
  const style = getComputedStyle(element)
  // The platform lays an unseen picture over each of its own, for screen readers.
  if (style.display === 'none' || style.visibility === 'hidden' || style.opacity === '0') return

  const { left, top, width, height } = element.getBoundingClientRect()
  const outline = new Path2D()
  outline.roundRect(left, top, width, height, Number.parseFloat(style.borderTopLeftRadius) || 0)
  context.save()
  context.globalAlpha *= Number(style.opacity)
  context.fillStyle = style.backgroundColor
  context.fill(outline)
  if (style.overflow !== 'visible') context.clip(outline)
  const [above, below] = [style.borderTopWidth, style.borderBottomWidth].map(Number.parseFloat) as [number, number]
  context.fillStyle = style.borderTopColor
  context.fillRect(left, top, width, above)
  context.fillStyle = style.borderBottomColor
  context.fillRect(left, top + height - below, width, below)
  const [, address] = /^url\("(.*)"\)$/.exec(style.backgroundImage) ?? []
  const source = element instanceof HTMLImageElement ? element.currentSrc : address
  if (source) await drawPicture(context, source, element.getBoundingClientRect(), style)

  for (const node of element.childNodes) {
    if (node instanceof Text) drawText(context, node, style)
    else if (node instanceof Element) await drawElement(context, node)
  }
  context.restore()
}

async function drawPicture(
  context: CanvasRenderingContext2D,
  source: string,
  box: DOMRect,
  style: CSSStyleDeclaration,
) {
  const picture = Object.assign(new Image(), { crossOrigin: 'anonymous', src: source })
  const isHere = await picture.decode().then(
    () => true,
    () => false,
  )
  if (!isHere) return
  const { naturalWidth = 1, naturalHeight = 1 } = picture
  const fits = [box.width / naturalWidth, box.height / naturalHeight]
  const ratio = style.backgroundSize === 'contain' ? Math.min(...fits) : Math.max(...fits)
  const [width, height] = [naturalWidth * ratio, naturalHeight * ratio]
  context.drawImage(picture, box.x + (box.width - width) / 2, box.y + (box.height - height) / 2, width, height)
}

/** The browser does not tell where it breaks the lines: signs at one height are one. */
function drawText(context: CanvasRenderingContext2D, node: Text, style: CSSStyleDeclaration) {
  const lines = new Map<number, { text: string; box: DOMRect }>()
  const range = document.createRange()
  for (const { segment, index } of new Intl.Segmenter('zh').segment(node.data)) {
    range.setStart(node, index)
    range.setEnd(node, index + segment.length)
    const box = range.getBoundingClientRect()
    const line = lines.get(box.top)
    if (line) line.text += segment
    else lines.set(box.top, { text: segment, box })
  }

  context.font = `${style.fontWeight} ${style.fontSize} ${style.fontFamily}`
  context.fillStyle = style.color
  for (const { text, box } of lines.values()) {
    const { fontBoundingBoxAscent: above, fontBoundingBoxDescent: below } = context.measureText(text)
    context.fillText(text, box.left, box.top + (box.height - above - below) / 2 + above)
  }
}
