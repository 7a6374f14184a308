interface Person {
  company?: string | null
  position?: string | null
}

/** The line that says what somebody does and where. */
export function getCareer({ company, position }: Person, prefix = '', separator = '·') {
  const career = [company, position].filter(Boolean).join(separator)
  return career && `${prefix}${career}`
}
