// Draws the app's pictures: node tools/pictures/draw.mjs
import { mkdir } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import { channels } from './channels.mjs'
import { masks } from './masks.mjs'

const resources = fileURLToPath(new URL('../../rn/resource', import.meta.url))

/** Draws a folder of square pictures, three pixels a unit, at the largest size in use. */
async function draw(folder, pictures, size) {
  await mkdir(`${resources}/${folder}`, { recursive: true })
  for (const [name, shapes] of Object.entries(pictures)) {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" width="${size * 3}" height="${size * 3}">${shapes}</svg>`
    await sharp(Buffer.from(svg))
      .png({ palette: true, compressionLevel: 9 })
      .toFile(`${resources}/${folder}/${name}.png`)
  }
}

await draw('kit', masks, 24)
await draw('share', channels, 48)
