/** JSON text that remembers what it holds; a plain text is accepted too. */
export type Json<T> = string & { readonly holds?: T }

export const toJson = <T>(value: T): Json<T> => JSON.stringify(value)

/** What the text holds. An empty text, a broken one and "null" give the fallback. */
export function readJson<T>(text: Json<T> | null | undefined, fallback: T): T {
  if (!text) return fallback
  try {
    return JSON.parse(text) ?? fallback
  } catch {
    return fallback
  }
}
