const names = ['image_uri', 'imageUri', 'img_uri', 'imgUrl', 'url', 'uri'] as const

/** Callers name the picture's address in their own ways. */
export type ImageAddress = { [Name in (typeof names)[number]]?: string }

/** The first address that is given, decoded where it can be. */
export function imageAddressOf(given: ImageAddress) {
  const address = names.map(name => given[name]).find(Boolean) ?? ''
  try {
    return decodeURIComponent(address)
  } catch {
    return address
  }
}

export const isLocalImage = (address: string) => /^(file:\/\/|\/)/i.test(address)

/** Android looks for a bare path among the app's own pictures. */
export const viewAddressOf = (address: string) => (address.startsWith('/') ? `file://${address}` : address)
