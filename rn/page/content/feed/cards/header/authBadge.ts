import { plainRunText } from '@/components/richText/markup/plainRunText'

const verifiedRun = /<dref([^>\n]*judge=1[^>\n]*)>(.*?)<\/dref>/

/**
 * Takes the mark of a verified identity out of its line: it stands behind the name. Of such a line only the verified
 * words stay.
 */
export function extractAuthBadge(text = '') {
  const [run, attributes] = text.match(verifiedRun) ?? []
  if (!run) return { authBadge: undefined, textForLine2: text }
  return { authBadge: `<dref${attributes}>\u200b</dref>`, textForLine2: run.replaceAll('judge=1', 'judge=0') }
}

/** The words of a marked text. */
export const extractPlainText = (text?: string) => plainRunText(text).trim()
