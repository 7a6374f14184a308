// Draws the app's pictures: node tools/pictures/draw.mjs
import { mkdir, writeFile } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import { animations } from './animations/animations.mjs'
import { families } from './families.mjs'
import { render } from './hand/render.mjs'

const resources = fileURLToPath(new URL('../../rn/resource', import.meta.url))

for (const [folder, pictures] of Object.entries(families)) {
  await mkdir(`${resources}/${folder}`, { recursive: true })
  for (const [name, svg] of Object.entries(pictures)) {
    await writeFile(`${resources}/${folder}/${name}.png`, await render(svg))
  }
}

for (const [name, json] of Object.entries(animations)) {
  await writeFile(`${resources}/kit/animation/${name}.json`, json)
}
