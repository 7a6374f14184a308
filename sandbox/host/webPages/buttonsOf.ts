import type { WebButton, WebPages } from './WebButton'

// The tests keep what they have read of a file, unless it has these very words with a bracket behind.
const files = import.meta.glob(['./*.ts', '!./WebButton.ts', '!./buttonsOf.ts', '!./pressButton.ts'], {
  eager: true,
  import: 'default',
}) as Record<string, WebPages>

const pages: WebPages = Object.assign({}, ...Object.values(files))

/** What can be done on the web page of this address. */
export function buttonsOf(address: string): readonly WebButton[] {
  const { pathname } = new URL(address, 'https://web.invalid')
  const path = Object.keys(pages)
    .filter(path => pathname.startsWith(`/${path}`))
    .sort((one, other) => other.length - one.length)[0]
  return path === undefined ? [] : (pages[path] ?? [])
}
