const marker = '~--demo--~'

/** JSON text in which functions stand as their source. Escaped characters stand as themselves. */
export function stringifyWithFunctions(value: unknown) {
  let text = `${JSON.stringify(value, (_, field) => (typeof field === 'function' ? marker + field + marker : field))}`
  // A text may hold the marker too: it must not keep this going.
  let before = ''
  while (text.includes(marker) && text !== before) {
    before = text
    text = text.replace(`"${marker}`, '').replace(`${marker}"`, '').replaceAll('\\n', '').replaceAll('\\"', '"')
  }
  return text.replace(/[\\%]u([\da-fA-F]{4})|%([\da-fA-F]{2})/g, (_, wide, narrow) =>
    String.fromCharCode(Number.parseInt(wide ?? narrow, 16)),
  )
}
