// Records the videos of the sample world in the tests' browser: node tools/videos/record.mjs
import { writeFile } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import { chromium } from 'playwright-core'
import { createServer } from 'vite'

const here = path => fileURLToPath(new URL(path, import.meta.url))

/** Each shows drawings of the world's posts, one after the other. */
const clips = {
  office: { width: 480, height: 270, scenes: ['desk', 'code', 'coffee'] },
  road: { width: 270, height: 480, scenes: ['train', 'mountains', 'sea'] },
  market: { width: 360, height: 360, scenes: ['market', 'tea', 'plants'] },
}

/**
 * In middleware mode the server opens no port of its own. It is here to turn the TypeScript
 * modules below into something Node can run.
 */
const server = await createServer({
  configFile: false,
  optimizeDeps: { noDiscovery: true },
  server: { middlewareMode: true },
})
const { scene } = await server.ssrLoadModule(here('../../sandbox/api/pictures/scene.ts'))
const { findBrowser } = await server.ssrLoadModule(here('../../e2e/findBrowser.ts'))
const browser = await chromium.launch(await findBrowser())
const page = await browser.newPage()

for (const [name, { scenes, ...size }] of Object.entries(clips)) {
  const drawings = scenes.map((kind, index) => scene({ scene: kind, w: 900, h: 675 }, index + 1))
  // Playwright sends the function to the page as source text, so it can use nothing from this
  // module but its argument. The result comes back serialized, hence base64 for the bytes.
  const { video, cover } = await page.evaluate(record, { drawings, ...size })
  const folder = here('../../sandbox/host/public/videos')
  await writeFile(`${folder}/${name}.webm`, Buffer.from(video, 'base64'))
  await writeFile(`${folder}/${name}.webp`, Buffer.from(cover, 'base64'))
}
await browser.close()
await server.close()

/** Runs in the page. */
async function record({ drawings, width, height }) {
  const sceneTime = 3000
  const fadeTime = 400
  const pictures = await Promise.all(
    drawings.map(async svg => {
      const image = new Image()
      image.src = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }))
      await image.decode()
      return createImageBitmap(image)
    }),
  )
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  const pen = canvas.getContext('2d')

  /** Covers the frame, and comes slowly nearer. */
  const draw = (picture, progress) => {
    // The larger ratio leaves no bars: a 900 by 675 picture in a 480 by 270 frame gets 0.533 and
    // is 480 by 360, growing to 600 by 450.
    const scale = Math.max(width / picture.width, height / picture.height) * (1 + 0.25 * progress)
    const [w, h] = [picture.width * scale, picture.height * scale]
    // The overhang is zero or negative, and a share of it between 0.35 and 0.65 keeps both edges
    // outside the frame.
    pen.drawImage(picture, (width - w) * (0.35 + 0.3 * progress), (height - h) / 2, w, h)
  }
  const drawAt = time => {
    const index = Math.min(Math.floor(time / sceneTime), pictures.length - 1)
    const since = time - index * sceneTime
    pen.globalAlpha = 1
    // At 3100 ms the second picture is 100 ms old and drawn at a quarter opacity over the first,
    // which stays as it ended.
    if (index > 0 && since < fadeTime) {
      draw(pictures[index - 1], 1)
      pen.globalAlpha = since / fadeTime
    }
    draw(pictures[index], since / sceneTime)
  }
  const asText = async blob => {
    const bytes = new Uint8Array(await blob.arrayBuffer())
    return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))
  }

  drawAt(0)
  const cover = await new Promise(resolve => canvas.toBlob(resolve, 'image/webp', 0.8))
  const recorder = new MediaRecorder(canvas.captureStream(20), {
    mimeType: 'video/webm;codecs=vp9',
    videoBitsPerSecond: 150_000,
  })
  const parts = []
  recorder.ondataavailable = ({ data }) => parts.push(data)
  // Without a timeslice the data comes after the stop call, but before the stop event, so by then
  // the parts are complete.
  const isDone = new Promise(resolve => {
    recorder.onstop = resolve
  })
  recorder.start()
  const start = performance.now()
  // The recorder runs in real time, so the clock sets the progress: three pictures take nine
  // seconds, and a slow frame skips ahead instead of lengthening the video.
  for (let time = 0; time < pictures.length * sceneTime; time = performance.now() - start) {
    drawAt(time)
    await new Promise(requestAnimationFrame)
  }
  recorder.stop()
  await isDone
  return { video: await asText(new Blob(parts)), cover: await asText(cover) }
}
