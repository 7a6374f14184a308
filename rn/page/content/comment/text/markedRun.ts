/** A run of marked text, with the attributes that have a value. */
export function markedRun(attributes: Record<string, string | number | undefined>, content = '') {
  const written = Object.entries(attributes).filter(([, value]) => value !== undefined && value !== '')
  return `<dref${written.map(([name, value]) => ` ${name}=${value}`).join('')}>${content}</dref>`
}
