// All pictures of a folder side by side, on light and on dark ground: node tools/pictures/sheet.mjs kit/icon [units high]
import { mkdir } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import { families } from './families.mjs'
import { ink } from './hand/palette.mjs'

const [folder, units] = process.argv.slice(2)
const isMask = folder === 'kit/icon'

const files = Object.entries(families[folder]).map(([name, svg]) => ({
  name,
  svg,
  dark: isMask ? svg.replaceAll(ink, '#e9eaf0') : svg,
}))

async function draw(svg, height) {
  const { width: w, height: h } = await sharp(Buffer.from(svg)).metadata()
  const high = Math.round(height ?? h / 3)
  const wide = Math.round((high * w) / h)
  const shipped = await sharp(Buffer.from(svg)).png().toBuffer()
  // As a phone shows it, as a plain screen does, and enlarged.
  return Promise.all(
    [3, 1, 7].map(async scale => ({
      input: await sharp(shipped)
        .resize(wide * scale, high * scale, { kernel: scale === 7 ? 'cubic' : 'lanczos3' })
        .toBuffer(),
      width: wide * scale,
      height: high * scale,
    })),
  )
}

const gap = 14
const limit = 776
let x = gap
let y = gap
let row = 0
const layers = []
for (const { svg, dark } of files) {
  const height = units && Number(units)
  const [light, night] = await Promise.all([draw(svg, height), draw(dark, height)])
  const enlarged = light[2].height > 420 ? [0, 1] : [0, 1, 2]
  const width = enlarged.reduce((sum, i) => sum + light[i].width + gap, 0)
  if (x + width > limit) {
    x = gap
    y += row
    row = 0
  }
  for (const i of enlarged) {
    layers.push({ ...light[i], left: x, top: y }, { ...night[i], left: x + limit, top: y })
    x += light[i].width + gap
    row = Math.max(row, light[i].height + gap)
  }
}

const height = y + row
const target = fileURLToPath(new URL(`../../build/pictures/${folder.replaceAll('/', '-')}.png`, import.meta.url))
await mkdir(fileURLToPath(new URL('../../build/pictures', import.meta.url)), { recursive: true })
const ground = (left, fill) => `<rect x="${left}" width="${limit}" height="${height}" fill="${fill}"/>`
await sharp(
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${limit * 2}" height="${height}">${ground(0, '#fff')}${ground(limit, '#1a1b21')}</svg>`,
  ),
)
  .composite(layers.map(({ input, left, top }) => ({ input, left, top })))
  .png()
  .toFile(target)
console.log(target)
