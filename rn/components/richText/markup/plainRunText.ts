/** A name or a plain text that is put into a marked one: it brings no markup of its own. */
export function plainRunText(text?: string | null) {
  const plain = (text ?? '').replace(/<\/?dref(?!\w)[^<>]*>/gi, '')
  // What stood around a tag may have become another.
  return /<\/?dref/i.test(plain) ? plain.replaceAll('<', '') : plain
}
