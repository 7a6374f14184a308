const bullet = /^[·•・]\s*/

/** The lines of a text, those that begin with a bullet apart and without it. */
export function splitParagraphsAndBullets(text?: string | number | boolean | null) {
  const lines = String(text || '')
    .split('\n')
    .map(line => line.trim())
  return {
    paragraphs: lines.filter(line => line && !bullet.test(line)),
    bullets: lines.filter(line => bullet.test(line)).map(line => line.replace(bullet, '')),
  }
}
