import { escapeRegExp } from 'es-toolkit'

const markedRun = /<dref[^>]*>.*?<\/dref>/gis
/** Holds the place of a run. The text itself loses such characters first: nobody sees them. */
const place = '\u200b'
const withoutPlaces = (text: string) => text.replaceAll(place, '')

/** Marks the words in a text, in any case. Runs that are marked already stay as they are. */
export function highlight(text: string, words?: readonly string[] | null, openTag = '<dref t=0 cs=#ff001f>') {
  const wanted = (words ?? []).map(withoutPlaces).filter(Boolean)
  if (wanted.length === 0) return text

  const runs: string[] = []
  const keepRun = (run: string) => {
    runs.push(run)
    return place
  }
  return withoutPlaces(text)
    .replace(markedRun, keepRun)
    .replace(new RegExp(wanted.map(escapeRegExp).join('|'), 'gi'), word => `${openTag}${word}</dref>`)
    .replaceAll(place, () => runs.shift() ?? '')
}
