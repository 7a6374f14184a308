const lineHeight = 20

/** Android lets a field grow no further by itself: whole lines for the text, up to the given number. */
export function inputHeight(contentHeight: number, numberOfLines: number) {
  const further = Math.min(Math.round((contentHeight - lineHeight) / lineHeight), numberOfLines)
  return lineHeight * (further === numberOfLines ? further : further + 1)
}
