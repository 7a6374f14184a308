/** The platform stands a picture on the line. This puts its middle on that of Chinese letters, which reach below. */
export const besideLetters = (height: number, fontSize: number) => ({
  transform: [{ translateY: (height - 0.76 * fontSize) / 2 }],
})
