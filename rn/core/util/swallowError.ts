/** Changes nothing. A debugger that stops at errors stops here. */
export function swallowError(message: string) {
  try {
    throw new Error(message)
  } catch {}
}
