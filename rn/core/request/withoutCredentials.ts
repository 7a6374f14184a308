import { currentPage } from '@/core/page/currentPage'

/**
 * The value without anybody's credentials, for whoever is not the network itself: foreign addresses, shares, tracking
 * records, broadcasts. They are found at any depth, also in JSON texts and encoded addresses. What holds none is handed
 * back as it is, letter for letter, and the caller's record is never changed.
 */
export function withoutCredentials<T>(value: T): T {
  if (typeof value === 'string') return cleanText(value) as T
  if (!value || typeof value !== 'object') return value

  const entries = Object.entries(value)
  const cleaned = entries
    .filter(([name]) => !secretName.test(name))
    .map(([name, field]) => [name, withoutCredentials(field)] as const)
  const isClean =
    cleaned.length === entries.length && cleaned.every(([, field], at) => Object.is(field, entries[at]?.[1]))
  if (isClean) return value
  return (Array.isArray(value) ? cleaned.map(([, field]) => field) : Object.fromEntries(cleaned)) as T
}

/** Of members, of logins that are under way, and of registrations. Others, such as `trackable_token`, open nothing. */
const secret = '(?:(?:tmp_)?access_token|register_token)'
const secretName = new RegExp(`^${secret}$`, 'i')
const anySecretName = new RegExp(secret, 'i')

/** In an address: `access_token=…`. */
const queryFields = new RegExp(`(?<before>[?&])?(?:${secret}=(?:[^&#"'<>\\s\\\\]|\\\\+/)*(?<after>&)?)+`, 'gi')

/** Between the parts of a JSON text; a line's end within a text is "\n". */
const gap = '(?:\\s|\\\\+[nrt])*'

/** In a JSON text, or in one that stands within another, where each quote has backslashes before it. */
const jsonFields = new RegExp(
  `(?<before>,${gap})?(?:(?<slashes>\\\\*)"${secret}\\k<slashes>"${gap}:${gap}` +
    `\\k<slashes>"[^]*?(?:(?<!\\\\)\\k<slashes>"|$)(?<after>${gap},${gap})?)+`,
  'gi',
)

/** The member's own token is known also where it stands without its name; one this short would be found everywhere. */
const shortest = 6

/** Addresses lie within addresses, but hardly deeper than this. */
const deepest = 12

function cleanText(text: string, depth = 0): string {
  const { access_token = '' } = currentPage.auth_info
  const token = access_token.length < shortest ? '' : access_token
  if (!mayHold(text, token)) return text

  const named = text.replace(queryFields, joinRest).replace(jsonFields, joinRest)
  const cleaned = token ? named.replaceAll(token, '') : named
  if (depth === deepest || !cleaned.includes('%')) return cleaned

  return cleaned.replace(encodedPiece, piece => {
    if (!piece.includes('%')) return piece
    const inner = decode(piece)
    const rest = cleanText(inner, depth + 1)
    return rest === inner ? piece : encode(rest)
  })
}

/** Most texts hold nothing, and a quick look tells: no encoding touches letters and digits. */
function mayHold(text: string, token: string) {
  const [longest = ''] = token.split(/[^a-z\d]+/i).sort((a, b) => b.length - a.length)
  return anySecretName.test(text) || (longest !== '' && text.includes(longest))
}

/** What stood before and after the fields that are gone needs one sign between it. */
function joinRest(...match: unknown[]) {
  const { before, after } = match.at(-1) as { before?: string; after?: string }
  return (after && before) || ''
}

/** What an encoder writes. Its bytes are decoded singly: a text may have been cut, or be of another alphabet. */
const encodedPiece = /(?:[\w.!~*'()+-]|%[\da-f]{2})+/gi

const decode = (piece: string) =>
  piece.replaceAll('+', ' ').replace(/%(..)/g, (_, code) => String.fromCharCode(Number.parseInt(code, 16)))

const encode = (bytes: string) =>
  bytes.replace(/[^\w.!~*'()-]/g, byte => `%${byte.charCodeAt(0).toString(16).toUpperCase().padStart(2, '0')}`)
