import { textsIn } from './textsIn'

/** Says what stands on the page: `发布 | [点赞] | 12`. The markup, which would be there, says little. */
export function missingElement(message: string | null, page: Element | Document) {
  // `waitFor` alone looks at the whole document.
  const texts = textsIn('body' in page ? page.body : page).map(text =>
    text.length > 40 ? `${text.slice(0, 40)}…` : text,
  )
  const error = new Error(`${message?.split('\n')[0]}\nThe page says: ${texts.join(' | ').slice(0, 2000)}`)
  // The test's own line is the first.
  Error.captureStackTrace(error, missingElement)
  return error
}
