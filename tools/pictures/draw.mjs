// Draws the app's pictures: node tools/pictures/draw.mjs
import { mkdir } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import { masks } from './masks.mjs'

const resources = fileURLToPath(new URL('../../rn/resource', import.meta.url))

await mkdir(`${resources}/kit`, { recursive: true })
for (const [name, shapes] of Object.entries(masks)) {
  // Three pixels a unit, at the largest size in use.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="72" height="72">${shapes}</svg>`
  await sharp(Buffer.from(svg)).png({ palette: true, compressionLevel: 9 }).toFile(`${resources}/kit/${name}.png`)
}
