/** A stored number begins with its kind: 3 for a Chinese one, 2 for another, which may go on with its country's code. */
export function formatPhonePrefix(mobile: string, code?: string | number) {
  const number = mobile.slice(1)
  if (mobile.startsWith('3')) return `+86-${number}`
  if (!mobile.startsWith('2')) return mobile
  return code && number.startsWith(`${code}`) ? `+${code}-${number.slice(`${code}`.length)}` : number
}
