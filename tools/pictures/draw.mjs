// Draws the app's pictures: node tools/pictures/draw.mjs
import { mkdir } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import { families } from './families.mjs'

const resources = fileURLToPath(new URL('../../rn/resource', import.meta.url))

for (const [folder, pictures] of Object.entries(families)) {
  await mkdir(`${resources}/${folder}`, { recursive: true })
  for (const [name, svg] of Object.entries(pictures)) {
    await sharp(Buffer.from(svg))
      .png({ palette: true, compressionLevel: 9 })
      .toFile(`${resources}/${folder}/${name}.png`)
  }
}
