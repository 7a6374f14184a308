// Draws the app's pictures: node tools/pictures/draw.mjs, or those of some folders: … draw.mjs growth/medal
import { mkdir, writeFile } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import { animations } from './animations/animations.mjs'
import { families } from './families.mjs'
import { render } from './hand/render.mjs'

const resources = fileURLToPath(new URL('../../rn/resource', import.meta.url))

/** These are known by address, which holds the picture: it is good where the app's files are out of reach. */
const inline = ['feed/action', 'feed/interest', 'job/inline', 'kit/inline', 'wish/covers']

async function writeAddresses(folder, pictures) {
  const addresses = {}
  for (const [name, svg] of Object.entries(pictures)) {
    addresses[name] = `data:image/png;base64,${(await render(svg)).toString('base64')}`
  }
  await writeFile(`${resources}/${folder}.json`, `${JSON.stringify(addresses, null, 2)}\n`)
}

async function writePictures(folder, pictures) {
  await mkdir(`${resources}/${folder}`, { recursive: true })
  for (const [name, svg] of Object.entries(pictures)) {
    await writeFile(`${resources}/${folder}/${name}.png`, await render(svg))
  }
}

const wanted = process.argv.slice(2)

for (const [folder, pictures] of Object.entries(families)) {
  if (wanted.length > 0 && !wanted.includes(folder)) continue
  await (inline.includes(folder) ? writeAddresses : writePictures)(folder, pictures)
}

for (const [name, json] of Object.entries(animations)) {
  await writeFile(`${resources}/kit/animation/${name}.json`, json)
}
