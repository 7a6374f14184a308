// A folder's pictures on light and on dark ground: node tools/pictures/sheet.mjs kit/icon [units high]
import { mkdir } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import { families } from './families.mjs'
import { ink } from './hand/palette.mjs'
import { render } from './hand/render.mjs'

/**
 * The second argument is optional, and units stays undefined without it. The first has to be a key
 * of families, since Object.values throws on undefined.
 */
const [folder, units] = process.argv.slice(2)
const gap = 14
const width = 860

/** As a phone shows it, as a plain screen does, and enlarged if it is small. */
async function draw(svg) {
  const shipped = await render(svg)
  const { height } = await sharp(shipped).metadata()
  // Without units, a third of the rendered height is taken: 72 pixels give high = 24. The picture
  // is then drawn at 72, at 24 and, being under 50, at 150 as well.
  const high = units ? Number(units) : height / 3
  const heights = [high * 3, high, ...(high < 50 ? [150] : [])].map(Math.round)
  return Promise.all(
    heights.map(async size => {
      const { data, info } = await sharp(shipped).resize({ height: size }).png().toBuffer({ resolveWithObject: true })
      return { input: data, info }
    }),
  )
}

const layers = []
let left = gap
let top = gap
let rowHeight = 0
for (const svg of Object.values(families[folder])) {
  const light = await draw(svg)
  const dark = await draw(folder === 'kit/icon' ? svg.replaceAll(ink, '#fff') : svg)
  // The sizes of one picture stay together. Widths of 72, 24 and 150 need 246 + 3 * 14 = 288, so
  // the third such picture, at left = 590, would end at 878 and starts a new row.
  if (left > gap && left + light.reduce((sum, { info }) => sum + info.width + gap, 0) > width) {
    left = gap
    top += rowHeight
    rowHeight = 0
  }
  for (const [i, { input, info }] of light.entries()) {
    // A size too wide for what is left of the row is left out, and a narrower one after it may
    // still fit.
    if (left + info.width > width) continue
    layers.push({ input, left, top }, { input: dark[i].input, left: left + width, top })
    left += info.width + gap
    rowHeight = Math.max(rowHeight, info.height + gap)
  }
}

const height = top + rowHeight
const ground = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height}"><path d="M0 0h${width}v${height}H0z" fill="#fff"/><path d="M${width} 0h${width}v${height}H${width}z" fill="#1a1b21"/></svg>`
const target = fileURLToPath(new URL(`../../build/pictures/${folder.replaceAll('/', '-')}.png`, import.meta.url))
// The folder has to exist before toFile, which does not create it.
await mkdir(fileURLToPath(new URL('.', `file://${target}`)), { recursive: true })
await sharp(Buffer.from(ground)).composite(layers).png().toFile(target)
console.log(target)
