import { currentPage } from '@/core/page/currentPage'

/** The token under its name: in JSON text, in such a text within another, and in an address, also an encoded one. */
const namedToken = /(access_token(?:\\*":\\*"|=|%3D|%22%3A%22))(?:[^"\\&%]|%(?!22|26))+/gi

/** Records quote addresses, errors and whole login records. The member's access token must not leave with them. */
export function hideToken(text: string) {
  const { access_token } = currentPage.auth_info
  const unnamed = text.includes('access_token') ? text.replace(namedToken, '$1') : text
  return access_token ? unnamed.replaceAll(access_token, '') : unnamed
}
